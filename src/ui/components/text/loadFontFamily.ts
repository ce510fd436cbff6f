import { Lato_400Regular } from '@expo-google-fonts/lato/400Regular';
import { Lato_700Bold } from '@expo-google-fonts/lato/700Bold';
import { Lato_900Black } from '@expo-google-fonts/lato/900Black';
import { OpenSans_700Bold } from '@expo-google-fonts/open-sans/700Bold';
import { Roboto_700Bold } from '@expo-google-fonts/roboto/700Bold';
import { TitilliumWeb_700Bold } from '@expo-google-fonts/titillium-web/700Bold';
import { loadFont } from '~/platform/fonts/loadFont';

const fontFiles: Partial<Record<string, () => number>> = {
  'Lato-Regular': () => Lato_400Regular,
  'Lato-Bold': () => Lato_700Bold,
  'Lato-Black': () => Lato_900Black,
  'TitilliumWeb-Bold': () => TitilliumWeb_700Bold,
  'OpenSans-Bold': () => OpenSans_700Bold,
  'Roboto-Bold': () => Roboto_700Bold,
  // A free stand-in: the font of this name has to be bought.
  'Trim-ExtraBold': () => Lato_900Black,
};

const loadedFonts = new Map<string, Promise<void>>();

const load = async (family: string) => {
  const getFile = fontFiles[family];
  if (getFile) {
    await loadFont(family, getFile());
  }
};

/** Texts in a font that cannot be loaded are drawn in one of the device's own. */
export const loadFontFamily = (family: string) => {
  const loaded = loadedFonts.get(family) ?? load(family).catch(() => undefined);
  loadedFonts.set(family, loaded);
  return loaded;
};
