import { deviceDatabase } from './deviceDatabase';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  getItem: async (name) => (await deviceDatabase.get<string>('entries', name)) ?? null,
  setItem: (name, text) => deviceDatabase.set('entries', name, text),
  getAllKeys: () => deviceDatabase.names('entries'),
  multiRemove: (names) => deviceDatabase.remove('entries', names),
};
