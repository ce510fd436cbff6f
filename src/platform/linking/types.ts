export type Linking = {
  /** Rejects when the device cannot open the address, and for script, data and file addresses. */
  openUrl(url: string): Promise<void>;
  /** The link that launched the app. */
  getInitialUrl(): Promise<string | null>;
  /** Links to the app that arrive while it runs. */
  subscribe(onUrl: (url: string) => void): () => void;
  /** Whether the next one leads anywhere. */
  readonly hasSettings: boolean;
  /** This app's page in the system settings. */
  openSettings(): Promise<void>;
};

/** Android's back key. The newest listener is asked first; true ends the asking. */
export type BackKey = { subscribe(onBack: () => boolean): () => void };
