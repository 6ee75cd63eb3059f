import type { Activity } from '../activity';
import type { OptionId } from '../ticket';

export type TicketsRoutes = {
  /** The option that `timeOption` names starts with one ticket. */
  NewTickets: { activity: Activity; timeOption?: OptionId };
  Tickets: object | undefined;
  ReserveOut: object | undefined;
  PaymentInformation: object | undefined;
  PersonalDetails: object | undefined;
  DeliveryAddress: object | undefined;
};
