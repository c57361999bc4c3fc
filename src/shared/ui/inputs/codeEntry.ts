import { digitsOf } from '@/shared/lib/phoneMask';
import { toLatinDigits } from '@/shared/lib/typedText';

type CodeEdit = {
  readonly code: string;
  /** The cell that gets the focus. */
  readonly focus: number;
};

/**
 * The code after the cell at `index` got a new text; undefined when no cell changes. A cell holds one digit. Several
 * digits come from a paste or autofill, which fills all cells, or from typing faster than the focus moves: then the
 * next empty cells take them. A text with more digits than cells is no code and changes nothing.
 */
export function editCode(code: string, index: number, text: string, count: number): CodeEdit | undefined {
  const cells = Array.from({ length: count }, (_, i) => code[i] ?? '');
  const held = cells[index] ?? '';
  if (!text) {
    cells[index] = '';
    return { code: cells.join(''), focus: Math.max(index - 1, 0) };
  }

  let added = digitsOf(toLatinDigits(text));
  if (held && added.length !== count) {
    if (added.startsWith(held)) added = added.slice(1);
    else if (added.endsWith(held)) added = added.slice(0, -1);
    // It was selected and typed over.
    else if (added) cells[index] = '';
  }
  if (added.length === count) return { code: added, focus: count - 1 };

  let next = cells[index] ? index + 1 : index;
  for (const digit of added) {
    // The text of a cell that was typed into very fast also has the digits that went to the next ones before.
    if (next >= count || (cells[next] && cells[next] !== digit)) return undefined;
    cells[next] = digit;
    next += 1;
  }
  const edited = cells.join('');
  return edited === code ? undefined : { code: edited, focus: Math.min(next, count - 1) };
}
