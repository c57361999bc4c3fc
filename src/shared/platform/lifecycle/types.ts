/** `inactive`: between foreground and background, or covered by the system. */
export type AppState = 'active' | 'inactive' | 'background';

export type Lifecycle = {
  current(): AppState;
  subscribe(listener: (state: AppState) => void): () => void;
  /**
   * Runs the job when the JavaScript thread is idle, at the latest after `timeoutMs`; the returned function cancels
   * it.
   */
  whenIdle(job: () => void, timeoutMs: number): () => void;
};
