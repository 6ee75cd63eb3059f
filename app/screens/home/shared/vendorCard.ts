import type { Nav } from '@/services/navigation';
import type { Company } from '@/types/activity';

/** The props of a vendor's card in a collection or a bucket. */
export const vendorCardOf = ({ open }: Nav, company: Company) => ({
  source: company.attachment,
  title: company.name,
  location: company.location,
  new: company.new_company,
  onPress: () => open('ActivityFlow', { screen: 'Vendor', params: { company } }),
});
