import { openVendor } from '@/services/destinations';
import type { Nav } from '@/services/navigation';
import type { Company } from '@/types/activity';

/** The props of a vendor's card in a collection or a bucket. */
export const vendorCardOf = (nav: Nav, company: Company) => ({
  source: company.attachment,
  title: company.name,
  location: company.location,
  new: company.new_company,
  onPress: () => openVendor(nav, company),
});
