import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderIconButton } from '~/ui/components/headers/HeaderIconButton';

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_RECURRING_TRANSFER);

const RightHeader = () => {
  const { labels } = useLabelProvider<'createRecurringTransferButton'>(
    SceneType.PAYMENT_RECURRING_TRANSFER,
  );
  const { navigateOverlayRequest } = useAppNavigation();
  return (
    <HeaderIconButton
      icon="plus"
      testID={testIds.addNewTransfer}
      accessibilityLabel={labels.createRecurringTransferButton}
      onPress={() => navigateOverlayRequest(SceneProcedures.recurringTransferCreateScene())}
    />
  );
};

export const paymentRecurringTransferSceneNavigationOptions: SceneNavigationOptions = {
  headerRight: () => <RightHeader />,
};
