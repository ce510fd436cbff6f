import { ScrollView } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Label =
  'linkToBeginTransferTitle' | 'linkToListPaymentAgreementTitle' | 'linkToListRecurringTransfer';

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_OVERVIEW);

const PaymentOverview = () => {
  const { labels } = useLabelProvider<Label>();
  const { navigateRequest, navigateOverlayRequest } = useAppNavigation();
  return (
    <SceneBackground navHeaderTop color={colorScheme.mutedColors.mute1.bg.color}>
      <ScrollView>
        <ListRowStackNavigator
          stretchBorder
          title={labels.linkToBeginTransferTitle}
          onPress={() => navigateOverlayRequest(SceneProcedures.paymentV2Scene())}
        />
        <ListRowStackNavigator
          stretchBorder
          title={labels.linkToListPaymentAgreementTitle}
          onPress={() => navigateRequest(SceneProcedures.paymentAgreementListScene())}
        />
        <ListRowStackNavigator
          stretchBorder
          title={labels.linkToListRecurringTransfer}
          testID={testIds.recurringTransferButton}
          onPress={() => navigateRequest(SceneProcedures.paymentReccuringTransferScene())}
        />
      </ScrollView>
    </SceneBackground>
  );
};

/** Everything that the customer can do about payments. */
export const PaymentOverviewScene = sceneConnect(PaymentOverview, {
  sceneType: SceneType.PAYMENT_OVERVIEW,
});
