export { amountOf, formatMoney, roundMoney, twoDecimals, withDecimal } from './amounts';
export { figureText } from './priceText';
export { discountPart, orderTotals, serviceFee, type OrderTotals } from './totals';
