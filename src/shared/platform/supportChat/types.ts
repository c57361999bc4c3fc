export type ChatPlayer = { firstName: string; lastName: string; email: string; phone: string };

/**
 * The support-chat service with its own screens. A build without keys never starts it, and then every call does
 * nothing; what a call before the start says about the player holds from the start on.
 */
export type SupportChat = {
  /** Its notifications come with high priority and sound. */
  start(keys: { appId: string; appKey: string; domain: string }): void;
  /** Opens the player's conversations that carry the tag; false before the start. */
  open(tag: string): boolean;
  setPlayer(player: ChatPlayer): void;
  /** Forgets the player on this device; an open conversation of his closes. */
  resetPlayer(): void;
  setPushToken(token: string): void;
  /** Shows a push message of the chat itself; false when the message is none of its own. */
  takeMessage(data: Record<string, unknown>): Promise<boolean>;
};
