import { deviceDatabase } from './deviceDatabase';
import type { KeyValueStore } from './types';

const { get, getAll, set, names, remove } = deviceDatabase;

/** In milliseconds. A start that takes longer asks for each of its last entries. */
const START_DURATION = 1000;

// Start-up asks for one entry after the other, and browsers take long over each. So all come at once,
// while the app's code still loads. Later another tab may have changed them.
let entriesAtStart: Promise<ReadonlyMap<string, unknown> | undefined> | undefined = getAll(
  'entries',
).catch(() => undefined);
setTimeout(() => {
  entriesAtStart = undefined;
}, START_DURATION);
const changedNames = new Set<string>();

export const keyValueStore: KeyValueStore = {
  async getItem(name) {
    const entries = changedNames.has(name) ? undefined : await entriesAtStart;
    const text = entries ? entries.get(name) : await get('entries', name);
    return (text as string | undefined) ?? null;
  },
  setItem(name, text) {
    changedNames.add(name);
    return set('entries', name, text);
  },
  getAllKeys: () => names('entries'),
  multiRemove(entryNames) {
    for (const name of entryNames) {
      changedNames.add(name);
    }
    return remove('entries', entryNames);
  },
};
