/** `inactive`: on its way in or out, or covered by the system. */
export type AppState = 'active' | 'inactive' | 'background';

export type Lifecycle = {
  current(): AppState;
  subscribe(listener: (state: AppState) => void): () => void;
  /** Runs the job when the script has nothing else to do, at the latest after `timeoutMs`; the answer cancels it. */
  whenIdle(job: () => void, timeoutMs: number): () => void;
};
