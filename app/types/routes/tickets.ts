import type { Activity } from '../activity';
import type { Reservation } from '../reservation';
import type { OptionId, ReservationLine } from '../ticket';

/** The `TicketsVisit` of the ticket screen beneath. */
type Visiting = { visit: object };

type Person = Record<'firstname' | 'lastname' | 'date_of_birth' | 'gender', string>;

export type TicketsRoutes = {
  /** The option that `timeOption` names starts with one ticket. */
  NewTickets: { activity: Activity; timeOption?: OptionId };
  Tickets: { activity: Activity; timeOption?: OptionId };
  /** With `reservation` the form changes that booking. */
  ReserveOut: { activity: Activity; reservation?: Reservation };
  PaymentInformation: Visiting;
  PersonalDetails: {
    detail: ReservationLine;
    index: number;
    onSubmit: (line: ReservationLine, index: number, record: Person) => void;
  };
  DeliveryAddress: Visiting;
};
