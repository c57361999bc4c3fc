/** Who may play the demos of games that have one: everybody, signed-out players only, or nobody. */
export const DemoAvailability = { always: 'always', unauth: 'unauth', never: 'never' } as const;
