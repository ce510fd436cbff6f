import { FontDisplay, loadAsync } from 'expo-font';

/** Makes each font known under its name. A browser shows texts in a font it has until then. */
export const loadFonts = (fonts: Record<string, number>): Promise<void> =>
  loadAsync(
    Object.fromEntries(
      Object.entries(fonts).map(([name, file]) => [name, { uri: file, display: FontDisplay.SWAP }]),
    ),
  );
