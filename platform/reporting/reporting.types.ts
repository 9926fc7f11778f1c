export type EventParams = Record<string, unknown>;

/** Named events, screen views and the user they belong to. */
export type Analytics = {
  setUser(id: string): Promise<void>;
  event(name: string, params: EventParams): Promise<void>;
  screen(screenClass: string, screenName: string): Promise<void>;
};

/** Crash reports with a trail of lines. */
export type Crash = {
  log(line: string): void;
  setUser(id: string, attributes: Record<string, string>): Promise<void>;
  /** Ends the app as a crash would. */
  crash(): void;
};

type ErrorOptions = {
  dsn: string;
  environment: string;
  maxBreadcrumbs: number;
  debug: boolean;
};

/** The service that collects errors. Once started it is given every error that nobody catches. */
export type Errors = {
  init(options: ErrorOptions): void;
  /** For an error that was caught and yet must be known. */
  report(error: unknown): void;
};

export type ProductAnalytics = {
  track(name: string, properties: EventParams): Promise<void>;
};
