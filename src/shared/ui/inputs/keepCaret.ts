import type { TextInput } from 'react-native';

/** Phones keep the caret where it is when a field formats its text. */
export function keepCaret(_input: TextInput | null): void {}
