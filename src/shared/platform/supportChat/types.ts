export type ChatPlayer = { firstName: string; lastName: string; email: string; phone: string };

/**
 * The support-chat service with its own screens. A build without keys never starts it, and every call does nothing.
 * Calls about the player from before the start apply once it has started.
 */
export type SupportChat = {
  /** Also creates its notification channel with high priority and sound. */
  start(keys: { appId: string; appKey: string; domain: string }): void;
  /** Opens the player's conversations with this tag; false before the start. */
  open(tag: string): boolean;
  setPlayer(player: ChatPlayer): void;
  /** Removes the player from this device and closes his conversation. */
  resetPlayer(): void;
  setPushToken(token: string): void;
  /** Shows a push message of the chat itself; resolves with false for other messages. */
  takeMessage(data: Record<string, unknown>): Promise<boolean>;
};
