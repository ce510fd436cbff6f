import { deviceDatabase } from './deviceDatabase';
import type { KeyValueStore } from './types';

const { get, set, names, remove } = deviceDatabase;

export const keyValueStore: KeyValueStore = {
  getItem: async (name) => (await get<string>('entries', name)) ?? null,
  setItem: (name, text) => set('entries', name, text),
  getAllKeys: () => names('entries'),
  multiRemove: (entryNames) => remove('entries', entryNames),
};
