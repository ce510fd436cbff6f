import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { N5UICatalogNavigationContainerRoutes } from '~/core/navigation/routeNames';
import { useTarnAppAccessible } from '~/ui/components/accessibility/useTarnAppAccessible';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { hubSpokeScreenOptions } from '~/ui/navigation5/header/stackScreenOptions';
import { AreaNavigationContainer } from '~/ui/navigation5/stacks/AreaNavigationContainer';
import { SceneStack, sceneRoute } from '~/ui/navigation5/stacks/SceneStack';
import { N5UICatalogNavigation } from './N5UICatalogNavigation';

const { N5_UI_CATALOG_NAVIGATION } = N5UICatalogNavigationContainerRoutes;

/** Scenes in which the samples let their values be chosen. */
const inputSceneTypes = [
  SceneType.PAYMENT_DATE_PICKER,
  SceneType.CALENDAR,
  SceneType.SELECT,
  SceneType.FORM_TEXT_INPUT,
  SceneType.NUMERIC_KEYBOARD,
  SceneType.PANEL_BUTTON_SHARED_DOMESTIC_EXTERNAL_INPUT,
  SceneType.PANEL_BUTTON_DK_GIRO_RECEIVER_INPUT,
  SceneType.PANEL_BUTTON_SE_GIRO_RECEIVER_INPUT,
  SceneType.PANEL_BUTTON_SHARED_FOREIGN_RECEIVER_INPUT,
  SceneType.PAYMENT_V2_CURRENCY,
  SceneType.PAYMENT_SHARED_FOREIGN_FORM_SCENE,
  SceneType.TK_LOAN_CALCULATION_UPDATE,
  SceneType.SELECT_CURRENCY,
  SceneType.TK_SHARE_LOAN_CALCULATION,
  SceneType.TK_COMPARE_SELECT_LOANS,
  SceneType.TK_COMPARE_RESULT,
];

const routes = [
  { name: N5_UI_CATALOG_NAVIGATION, component: N5UICatalogNavigation },
  ...inputSceneTypes.map((sceneType) => sceneRoute(sceneType)),
  // A sample that has sent something holds its page until that is signed.
  sceneRoute(SceneType.SIGNING),
];

export const N5UICatalogNavigationContainer = () => {
  const isCovered = useTarnAppAccessible();
  return (
    <View {...useHiddenLayer(isCovered)} style={styles.fill}>
      <AreaNavigationContainer>
        <SceneStack
          routes={routes}
          initialRouteName={N5_UI_CATALOG_NAVIGATION}
          screenOptions={hubSpokeScreenOptions}
        />
      </AreaNavigationContainer>
    </View>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
