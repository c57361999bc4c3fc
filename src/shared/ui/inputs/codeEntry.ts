import { digitsOf } from '@/shared/lib/phoneMask';
import { toLatinDigits } from '@/shared/lib/typedText';

type CodeEdit = {
  readonly code: string;
  /** The cell where typing goes on. */
  readonly focus: number;
};

/**
 * The code after the cell at `index` got a new text, or nothing when that changes no cell. A cell holds one
 * digit. More arrive from a paste or autofill, which fills all cells, or from typing that is faster than the
 * focus: the next empty cells take them.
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
  }
  if (added.length >= count) return { code: added.slice(0, count), focus: count - 1 };

  let next = held ? index + 1 : index;
  for (const digit of added) {
    if (next >= count || cells[next]) break;
    cells[next] = digit;
    next += 1;
  }
  const edited = cells.join('');
  return edited === code ? undefined : { code: edited, focus: Math.min(next, count - 1) };
}
