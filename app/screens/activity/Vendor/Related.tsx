/*
 * Draws a titled strip of location cards, where a press opens the company's own page. The withName
 * flag changes both the heading and the way card titles are made.
 */
import { CellHeaderSimple, Icons, LocationCard } from '@/components';
import { t } from '@/i18n';
import { branchTitleOf } from '@/rules/activity/vendors';
import { useNav } from '@/services/navigation';
import type { Company } from '@/types/activity';

import { Strip } from '../shared/strips';

/** A vendor's locations or, `withName`, the venues of a group. Each has a page of its own. */
export function Related({ locations, withName }: { locations: Company[]; withName?: boolean | null }) {
  const nav = useNav();
  // A press counts only while this screen is in front, so a quick second tap doesn't stack another
  // page once the first has opened.
  return (
    <>
      <CellHeaderSimple title={t(withName ? 'vendor.vendors' : 'vendor.locations')} icon={Icons.marker_dark} />
      <Strip
        items={locations}
        card={(company) => (
          <LocationCard
            company={company}
            title={branchTitleOf(company, withName)}
            source={company.attachment_large}
            onPress={() => nav.isInFront() && nav.push('Vendor', { company })}
          />
        )}
      />
    </>
  );
}
