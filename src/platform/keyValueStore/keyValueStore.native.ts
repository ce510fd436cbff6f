import AsyncStorage from '@react-native-async-storage/async-storage';
import type { KeyValueStore } from './types';

export const keyValueStore: KeyValueStore = {
  getItem: (name) => AsyncStorage.getItem(name),
  setItem: (name, text) => AsyncStorage.setItem(name, text),
  getAllKeys: () => AsyncStorage.getAllKeys(),
  multiRemove: (names) => AsyncStorage.multiRemove([...names]),
};
