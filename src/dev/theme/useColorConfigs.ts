import { useEffect, useState } from 'react';
import { fetchColorConfigs, type ThemeEntry } from './fetchColorConfigs';

/** The themes to choose from, read anew by each screen. */
export const useColorConfigs = () => {
  const [colorConfigCollection, setCollection] = useState<readonly ThemeEntry[]>();
  useEffect(() => {
    let isShown = true;
    void fetchColorConfigs().then((themes) => isShown && setCollection(themes));
    return () => {
      isShown = false;
    };
  }, []);
  return colorConfigCollection;
};
