import { useState } from 'react';

type Choice = { readonly id: string; readonly isPlayers: boolean };

/** The method to pay by: the chosen one as the newest list has it, else the first. */
export function useMethodChoice<Method extends { readonly id: string }>(
  methods: readonly Method[],
  /** What the player has chosen before. */
  earlierId?: string,
) {
  const [choice, setChoice] = useState<Choice | undefined>(
    earlierId === undefined ? undefined : { id: earlierId, isPlayers: true },
  );
  const chosen = choice && methods.find(({ id }) => id === choice.id);
  // A method that comes back later is not chosen again behind the player's back.
  if (choice && !chosen) setChoice(undefined);

  return {
    selectedPaymentMethod: chosen ?? methods[0],
    /** What the player has chosen stays. */
    isChosenByPlayer: !!chosen && choice.isPlayers,
    selectMethod: ({ id }: Method) => setChoice({ id, isPlayers: true }),
    proposeMethod: ({ id }: Method) => setChoice({ id, isPlayers: false }),
  };
}
