// The provider returns to the same addresses as the bank; the store knows by the route that a refusal needs no alert.
export { default } from './TavoPaymentNew';
