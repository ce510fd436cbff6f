import { type ReactNode, useEffect, useState } from 'react';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { BrandFont, StdFontFamily } from './fonts';
import { loadFontFamily } from './loadFontFamily';

const loadAppFonts = () =>
  Promise.all([...Object.values(StdFontFamily), BrandFont].map(loadFontFamily));

/** Phones never redraw a text whose font came late, so there the app waits for its fonts. */
export const FontProvider = ({ children }: { children: ReactNode }) => {
  const [isReady, setIsReady] = useState(() =>
    platformSelect({ ios: false, android: false, web: true }),
  );

  useEffect(() => {
    void loadAppFonts().then(() => setIsReady(true));
  }, []);

  return isReady ? children : null;
};
