import type { TextInput } from 'react-native';

const isSeparator = (character: string | undefined): boolean => /[\s.-]/.test(character ?? '');

/**
 * Called while the player edits. React moves the caret to the end when a field formats its text: the next key would
 * land there. It stays behind the same character.
 */
export function keepCaret(input: TextInput | null): void {
  const field = input as unknown as HTMLInputElement | null;
  // Browsers don't tell the caret of a field for e-mail addresses.
  const caret = field?.selectionStart ?? null;
  if (!field || caret === null || caret === field.value.length) return;
  const typed = field.value;
  // React has changed the field by then.
  queueMicrotask(() => {
    const shown = field.value;
    if (shown === typed) return;
    let place = caret;
    if (shown.toLowerCase() !== typed.toLowerCase()) {
      let left = [...typed.slice(0, caret)].filter((character) => !isSeparator(character)).length;
      for (place = 0; left > 0 && place < shown.length; place++) if (!isSeparator(shown[place])) left--;
    }
    field.setSelectionRange(place, place);
  });
}
