import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { HeaderBackN5 } from '~/ui/components/headers/HeaderBackN5';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';

/** The back button has the colour of the account's header, which follows the area it was opened from. */
export const accountTransactionsSceneOptions: SceneNavigationOptions = ({ route, navigation }) => {
  const { payload } = (route.params ?? {}) as Partial<
    SceneConfig<{ colorPairBrandVariation: ColorPairBrandVariation }>
  >;
  return {
    gestureEnabled: true,
    headerLeft: () => (
      <HeaderBackN5
        color={payload?.colorPairBrandVariation.fg.color}
        onPress={() => navigation.goBack()}
      />
    ),
  };
};
