import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { CustodyPayload } from '~/ui/scenes/investment/shared/investmentPayloads';
import { CustodyView } from './CustodyView';

const Custody = ({ route }: SceneProps<CustodyPayload>) => {
  useFocusAwareStatusBar(colorScheme.commonColors.investment.fg.theme);
  return <CustodyView {...route.params.payload} />;
};

export const CustodyScene = sceneConnect(Custody, { sceneType: SceneType.CUSTODY });
