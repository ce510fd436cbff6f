import { loadAsync } from 'expo-font';

/** Makes a font known under this name. */
export const loadFont = (name: string, file: number): Promise<unknown> => loadAsync(name, file);
