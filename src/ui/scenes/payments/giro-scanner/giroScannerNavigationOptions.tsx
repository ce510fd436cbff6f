import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { HeaderBackN5 } from '~/ui/components/headers/HeaderBackN5';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** The camera's picture fills the screen, and the payment that asked for it lies beneath. */
export const giroScannerNavigationOptions: SceneNavigationOptions = ({ navigation }) => ({
  headerRight: () => null,
  headerLeft: () => (
    <HeaderBackN5
      color={colorScheme.foregroundColors.light.color}
      onPress={() => navigation.goBack()}
    />
  ),
});
