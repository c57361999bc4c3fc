import { hasLetter, hasMark } from '@/shared/lib/letters';
import { straightenApostrophes } from '@/shared/lib/typedText';

type KycAddress = {
  readonly street?: string | null;
  readonly buildingNumber?: string | null;
  readonly fullAddress?: string | null;
};

/** The address that identity verification confirmed, as one line that the street field accepts. */
export function resolveKycAddress(address: KycAddress | null | undefined): string {
  const { street, buildingNumber, fullAddress } = address ?? {};
  const text = street && buildingNumber ? `${street} ${buildingNumber}` : street || fullAddress || '';

  let line = '';
  let isInWord = false;
  for (const character of straightenApostrophes(text)) {
    isInWord = hasLetter(character) || (isInWord && hasMark(character));
    line += isInWord || /[0-9 '.-]/.test(character) ? character : ' ';
  }
  return line.replace(/ {2,}/g, ' ').trim();
}
