import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoaderSpinner } from '~/ui/components/loading/LoaderSpinner';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';

type Props = { children?: ReactNode; isLoading: boolean };

export const CurrencyConverterSceneContainer = ({ children, isLoading }: Props) => (
  <SceneBackground
    color={colorScheme.staticColors.white.color}
    navHeaderTop
    headerBorder={false}
    edges={['top']}
  >
    <View style={styles.spinner}>
      <LoaderSpinner loading={isLoading} />
    </View>
    <FadeGroup show={!isLoading} delayIn={100} style={styles.fill}>
      {children}
    </FadeGroup>
  </SceneBackground>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  spinner: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    height: 200,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
});
