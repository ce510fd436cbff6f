const DATABASE = 'tarn-device';
const STORES = ['entries', 'keys'] as const;
type Store = (typeof STORES)[number];

/** The browser's own database, in a name space that only this app uses. */
export type DeviceDatabase = {
  get<T>(store: Store, name: string): Promise<T | undefined>;
  getAll(store: Store): Promise<ReadonlyMap<string, unknown>>;
  set(store: Store, name: string, value: unknown): Promise<void>;
  /** Gives what is stored in the end: of tabs that store at the same time, the first one's. */
  setOnce<T>(store: Store, name: string, value: T): Promise<T>;
  names(store: Store): Promise<string[]>;
  remove(store: Store, names: readonly string[]): Promise<void>;
};

const createIndexedDatabase = (): DeviceDatabase => {
  let connection: Promise<IDBDatabase> | undefined;

  const connect = () => {
    connection ??= new Promise<IDBDatabase>((resolve, reject) => {
      const request = indexedDB.open(DATABASE, 1);
      request.onupgradeneeded = () => {
        for (const store of STORES) {
          request.result.createObjectStore(store);
        }
      };
      request.onsuccess = () => {
        const database = request.result;
        // The browser ends connections of pages in the background; another tab may need the space.
        database.onclose = disconnect;
        database.onversionchange = () => {
          database.close();
          disconnect();
        };
        resolve(database);
      };
      request.onerror = () => reject(request.error);
    });
    connection.catch(disconnect);
    return connection;
  };
  const disconnect = () => {
    connection = undefined;
  };
  const run = async <T>(
    store: Store,
    mode: IDBTransactionMode,
    work: (entries: IDBObjectStore) => IDBRequest<T> | undefined,
  ): Promise<T | undefined> => {
    const database = await connect();
    return new Promise((resolve, reject) => {
      const transaction = database.transaction(store, mode);
      const request = work(transaction.objectStore(store));
      transaction.oncomplete = () => resolve(request?.result);
      transaction.onabort = () => reject(transaction.error);
    });
  };

  return {
    get: (store, name) => run(store, 'readonly', (entries) => entries.get(name)),
    getAll: async (store) => {
      const contents = new Map<string, unknown>();
      await run(store, 'readonly', (entries) => {
        const names = entries.getAllKeys();
        const values = entries.getAll();
        values.onsuccess = () => {
          for (const [index, name] of names.result.entries()) {
            contents.set(String(name), values.result[index]);
          }
        };
        return undefined;
      });
      return contents;
    },
    set: async (store, name, value) => {
      await run(store, 'readwrite', (entries) => entries.put(value, name));
    },
    setOnce: async <T>(store: Store, name: string, value: T) => {
      const stored = await run<T>(store, 'readwrite', (entries) => {
        const request: IDBRequest<T | undefined> = entries.get(name);
        request.onsuccess = () => {
          if (request.result === undefined) {
            entries.put(value, name);
          }
        };
        return request as IDBRequest<T>;
      });
      return stored ?? value;
    },
    names: async (store) =>
      ((await run(store, 'readonly', (entries) => entries.getAllKeys())) ?? []).map(String),
    remove: async (store, names) => {
      await run(store, 'readwrite', (entries) => {
        for (const name of names) {
          entries.delete(name);
        }
        return undefined;
      });
    },
  };
};

const createMemoryDatabase = (): DeviceDatabase => {
  const stores = { entries: new Map<string, unknown>(), keys: new Map<string, unknown>() };
  return {
    getAll: async (store) => new Map(stores[store]),
    get: async <T>(store: Store, name: string) => stores[store].get(name) as T | undefined,
    set: async (store, name, value) => {
      stores[store].set(name, value);
    },
    setOnce: async <T>(store: Store, name: string, value: T) => {
      if (!stores[store].has(name)) {
        stores[store].set(name, value);
      }
      return stores[store].get(name) as T;
    },
    names: async (store) => [...stores[store].keys()],
    remove: async (store, names) => {
      for (const name of names) {
        stores[store].delete(name);
      }
    },
  };
};

/** Browsers without a database keep nothing: each visit is then the first. */
export const deviceDatabase =
  typeof indexedDB === 'undefined' ? createMemoryDatabase() : createIndexedDatabase();
