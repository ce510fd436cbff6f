export type TelemetryProperties = Record<string, unknown>;

/** One message on its way out. Tags say where it comes from, data goes along as properties. */
export type TelemetryItem = { tags: Record<string, string>; data: TelemetryProperties };

export type TelemetryConfig = {
  instrumentationKey: string;
  /** Whether requests tell who gets them to which operation they belong. */
  sendsTrace?: boolean;
};

/** A request on its way. */
export type TelemetryRequest = {
  /** The value of its header `traceparent`. */
  trace?: string;
  /** Without a status, nobody has answered. */
  end(status?: number): void;
};

export type TelemetryClient = {
  /** Runs on every item before it is sent. */
  addInitializer(initialize: (item: TelemetryItem) => void): void;
  /** The operation that the following items belong to; the id has 32 hexadecimal digits. */
  setTrace(traceId: string, name: string): void;
  trackEvent(name: string, properties?: TelemetryProperties): void;
  trackPageView(name: string, uri: string, properties?: TelemetryProperties): void;
  /** Sends the name, the duration and the status; the id has 16 hexadecimal digits. */
  startRequest(id: string, name: string): TelemetryRequest;
  /** Sends name, message and stack of the error, nothing else of it. */
  trackException(error: unknown, properties?: TelemetryProperties): void;
};
