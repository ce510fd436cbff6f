export type Credential = { userName: string; password: string };

/** The device's protected place for one credential. */
export type SecureKeyStore = {
  getCredential(): Promise<Credential | null>;
  setCredential(credential: Credential): Promise<void>;
  /** Gives what is stored in the end: of tabs that store at the same time, the first one's. */
  setFirstCredential(credential: Credential): Promise<Credential>;
  resetCredential(): Promise<void>;
};
