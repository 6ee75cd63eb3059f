export { amountOf, percentOf, priceIfAny, roundMoney, twoDecimals } from './amounts';
export { figureText } from './priceText';
export { discountPart, orderTotals, serviceFee, type OrderTotals } from './totals';
