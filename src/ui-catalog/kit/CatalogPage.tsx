import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

/** The frame of the pages that show one group of samples below the other. */
export const CatalogPage = ({ children }: { children: ReactNode }) => (
  <SceneBackground navHeaderTop>
    <ScrollView>{children}</ScrollView>
  </SceneBackground>
);
