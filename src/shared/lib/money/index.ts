export { convertAmount, formatAmountNumber, formatMoney, formatMoneyShort, formatRate } from './formatMoney';
