/** In how many rows a category shows its games. */
export const CategoryDisplayMethod = {
  ONE_ROW: '1',
  TWO_ROWS: '2',
  THREE_ROWS: '3',
  FOUR_ROWS: '4',
  FIVE_ROWS: '5',
  SIX_ROWS: '6',
} as const;
export type CategoryDisplayMethod = (typeof CategoryDisplayMethod)[keyof typeof CategoryDisplayMethod];

/** @public */
export const CATEGORY_DISPLAY_METHOD_OPTIONS = Object.values(CategoryDisplayMethod).map((value) => ({
  label: value === '1' ? '1 row' : `${value} rows`,
  value,
}));

/** Only the texts "1" to "6" count; everything else is one row. */
export const normalizeCategoryDisplayMethod = (method: unknown): CategoryDisplayMethod =>
  Object.values(CategoryDisplayMethod).find((known) => known === method) ?? CategoryDisplayMethod.ONE_ROW;

export const getCategoryDisplayRows = (method: unknown): number =>
  Number(normalizeCategoryDisplayMethod(method));

/** How a category stands inside a tab. */
export const DISPLAY_METHOD = { ONE_ROW: 1, TWO_ROWS: 2, INFINITE_SCROLL: 3 } as const;
export type DisplayMethod = (typeof DISPLAY_METHOD)[keyof typeof DISPLAY_METHOD];

export function normalizeDisplayMethod(value: unknown): DisplayMethod {
  const method = Number(value);
  return method === DISPLAY_METHOD.TWO_ROWS || method === DISPLAY_METHOD.INFINITE_SCROLL
    ? method
    : DISPLAY_METHOD.ONE_ROW;
}
