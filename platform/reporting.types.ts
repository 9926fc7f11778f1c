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

export type ErrorOptions = {
  dsn: string;
  environment: string;
  maxBreadcrumbs: number;
  debug: boolean;
};

/** The service that collects errors; it works by itself once it is started. */
export type Errors = { init(options: ErrorOptions): void };

export type ProductAnalytics = {
  track(name: string, properties: EventParams): Promise<void>;
};
