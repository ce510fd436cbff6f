export type Credential = { userName: string; password: string };

/** The device's protected place for one credential. */
export type SecureKeyStore = {
  getCredential(): Promise<Credential | null>;
  setCredential(credential: Credential): Promise<void>;
  resetCredential(): Promise<void>;
};
