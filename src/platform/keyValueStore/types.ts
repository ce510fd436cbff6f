/** Texts by name, kept from one run to the next. Not protected: seal what is secret. */
export type KeyValueStore = {
  getItem(name: string): Promise<string | null>;
  setItem(name: string, text: string): Promise<void>;
  getAllKeys(): Promise<readonly string[]>;
  multiRemove(names: readonly string[]): Promise<void>;
};
