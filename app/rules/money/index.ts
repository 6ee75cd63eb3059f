export { amountOf, formatMoney, roundMoney, twoDecimals, withDecimal } from './amounts';
export { discountPart, orderTotals, serviceFee, type OrderTotals } from './totals';
