export type TelemetryProperties = Record<string, unknown>;

/** One message on its way out. Tags say where it comes from, data goes along as properties. */
export type TelemetryItem = { tags: Record<string, string>; data: TelemetryProperties };

export type TelemetryClient = {
  /** Runs on every item before it is sent. */
  addInitializer(initialize: (item: TelemetryItem) => void): void;
  /** The operation that the following items belong to; the id has 32 hexadecimal digits. */
  setTrace(traceId: string, name: string): void;
  trackEvent(name: string, properties?: TelemetryProperties): void;
  trackPageView(name: string, uri: string, properties?: TelemetryProperties): void;
  /** Sends name, message and stack of the error, nothing else of it. */
  trackException(error: unknown, properties?: TelemetryProperties): void;
};
