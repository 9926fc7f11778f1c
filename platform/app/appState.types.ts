export type AppActivity = 'active' | 'inactive' | 'background';

export type AppStateWatch = {
  now(): AppActivity;
  /** Calls back at each change; returns the call that stops it. */
  onChange(callback: (activity: AppActivity) => void): () => void;
};
