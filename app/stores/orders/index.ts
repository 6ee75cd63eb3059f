// Each visit of a booking screen makes its own of these.
export { Buyer } from './Buyer';
export { NewTicketsVisit } from './NewTicketsVisit';
export { Order } from './Order';
export { tellProblem } from './problems';
export { PromoCode } from './PromoCode';
export { TableVisit } from './TableVisit';
export { TicketsVisit } from './TicketsVisit';
