/** Why players restrict themselves, in the order in which they are offered. */
export const REASONS = ['addicted', 'break', 'unstable', 'other'] as const;
