/** An amount of money in the units that payments are sent in: 12.5 is 1250. */
export const toMinorUnits = (amount: string | number): number => Math.round(Number(amount) * 100);
