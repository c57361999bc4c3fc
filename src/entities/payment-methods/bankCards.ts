/** The choice between a new bank card and those that the player has paid with before. */
type SavedCard = { readonly maskedCard?: string | null };
type SavedCards = readonly (SavedCard | null)[] | null | undefined;

export type BankCardOption = { readonly value: string; readonly label: string };

export const BANK_CARD_NEW_CARD = 'NEW_CARD';

export const isBankCardNewCardValue = (value: string | null | undefined): boolean =>
  value === BANK_CARD_NEW_CARD;

/** "411111******1111" in groups of four. */
export const formatMaskedCard = (maskedCard: string): string => maskedCard.replace(/.{4}(?=.)/g, '$& ');

const numbersOf = (cards: SavedCards): string[] => [
  ...new Set((cards ?? []).flatMap((card) => (card?.maskedCard ? [card.maskedCard] : []))),
];

export const buildBankCardOptions = (cards: SavedCards, newCardLabel: string): BankCardOption[] => [
  { value: BANK_CARD_NEW_CARD, label: newCardLabel },
  ...numbersOf(cards).map((value) => ({ value, label: formatMaskedCard(value) })),
];

/** The card used last, while the method still offers it. */
export const resolveBankCardDefault = (lastUsed: string | null | undefined, cards: SavedCards): string =>
  lastUsed && numbersOf(cards).includes(lastUsed) ? lastUsed : BANK_CARD_NEW_CARD;
