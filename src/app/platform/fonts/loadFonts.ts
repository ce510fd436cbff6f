import { type FontSource, loadAsync } from 'expo-font';

/** Makes each font known under its name. */
export const loadFonts = (fonts: Record<string, FontSource>): Promise<void> => loadAsync(fonts);
