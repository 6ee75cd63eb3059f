import type { Activity } from '../activity';
import type { Package } from '../home';
import type { OptionId } from '../ticket';

type PackageId = { package?: { id: number | string }; id?: number | string };

/** The discount is in per cent. */
type Bundle = { packageID: number; packageDiscount: number };

export type PackagesRoutes = {
  /** Of both ids, the record's counts. */
  Package: PackageId;
  /** Of both ids, the plain one counts. In each step, the option that `timeOption` names starts with one ticket. */
  PackagesScreen: PackageId & { timeOption?: OptionId };
  /** Only `data` is read. */
  SimplePackageDetails: { package: { data: Package; id?: number; activityId?: number | null; packagePrice?: unknown } };
  /** `activity` is the full record: its `book_now` is the cart's type. */
  SimplePackgeTicket: { activity: Activity; packageData: Package };
  TicketsPackages: Bundle & { activities: [Activity, ...Activity[]]; timeOption?: OptionId };
  SummaryPackages: Bundle;
};
