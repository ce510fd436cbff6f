import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { ScanPayBackButton, ScanPayCloseButton, ScanPayHeaderTitle } from './ScanPayHeader';
import type { ScanPayState } from './ScanPayState';

type Params = { payload?: { isScanPayOverlay?: boolean }; scanPayState?: ScanPayState };

/** The header follows the scene, which tells its state in the route. */
export const paymentScanPaySceneOptions: SceneNavigationOptions = ({ navigation, route }) => {
  const { payload, scanPayState } = (route.params ?? {}) as Params;
  return {
    headerTitle: () => <ScanPayHeaderTitle scanPayState={scanPayState} />,
    headerLeft: () =>
      payload?.isScanPayOverlay ? null : (
        <ScanPayBackButton scanPayState={scanPayState} onPress={() => navigation.goBack()} />
      ),
    headerRight: () => <ScanPayCloseButton scanPayState={scanPayState} />,
  };
};
