import type { Company } from '@/types/activity';

import { listText } from '../text/list';

/** A vendor's excerpt takes the lines that its stars and its count of locations leave free. */
export const excerptLines = (rating?: number | false | null, locations?: number | null) =>
  (rating ? 2 : 3) + (typeof locations === 'number' && locations <= 1 ? 1 : 0);

/** The venues of a group have names of their own; branches are told apart by where they are. */
export const branchTitleOf = ({ name, branch, area_name }: Company, isCluster?: boolean | null) =>
  isCluster ? (name ?? '') : listText([branch, area_name]);

/** A vendor with a single location is shown as that location. */
export const onlyLocationOf = ({ locations }: Company) => (locations?.length === 1 ? locations[0] : undefined);
