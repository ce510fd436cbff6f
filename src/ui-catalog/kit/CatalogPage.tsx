import type { ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

type Props = { headerBorder?: boolean; children: ReactNode };

/** The frame of the pages that show one group of samples below the other. */
export const CatalogPage = ({ headerBorder, children }: Props) => (
  <SceneBackground navHeaderTop headerBorder={headerBorder}>
    <ScrollView>{children}</ScrollView>
  </SceneBackground>
);
