import { ScrollView, StyleSheet } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Form } from '~/ui/components/form/adapter/Form';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SwipeApproveFrame } from '~/ui/components/swipe-approve/SwipeApproveFrame';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useSwipeApproveSceneHeader } from '../shared/useSwipeApproveSceneHeader';
import { ErrorMessage } from './ErrorMessage';
import { OrderCardFields } from './OrderCardFields';
import type { OrderCardForm } from './OrderCardForm';
import { useCardOrder } from './useCardOrder';
import { useOrderRequirements } from './useOrderRequirements';

type LabelKey =
  'sceneTitle' | 'cardOrderedSceneTitle' | 'orderCardButtonLabel' | 'receiptHeader' | 'receiptBody';

const OrderCard = () => {
  const { labels } = useLabelProvider<LabelKey>();
  const { isLoading, error, obstacle, ...accountChoice } = useOrderRequirements();
  const { swipeApproveState, submit } = useCardOrder();
  const { navigateCloseOverlay } = useAppNavigation();
  const backgroundColor = colorScheme.mutedColors.mute1.bg.color;

  useSwipeApproveSceneHeader(swipeApproveState, {
    idle: labels.sceneTitle,
    success: labels.cardOrderedSceneTitle,
  });

  return (
    <SceneBackground navHeaderTop edges={['top']} color={backgroundColor}>
      <LoadView loading={isLoading}>
        {error && <FailedSceneView error={error} />}
        {!error && obstacle && <ErrorMessage text={obstacle} />}
        {!error && !obstacle && (
          <Form<OrderCardForm> onSubmit={submit}>
            {({ handleSubmit, hasValidationErrors, values }) => (
              <SwipeApproveFrame
                swipeApproveState={swipeApproveState}
                backgroundColor={backgroundColor}
                label={labels.orderCardButtonLabel}
                disabled={hasValidationErrors || !values.paymentRemarkConsent}
                onApprove={handleSubmit}
                receipt={
                  <SimpleActionReceipt
                    icon="checkmark"
                    title={labels.receiptHeader}
                    message={labels.receiptBody}
                  />
                }
                onReceiptClosed={navigateCloseOverlay}
              >
                <ScrollView contentContainerStyle={styles.form}>
                  <OrderCardFields {...accountChoice} />
                </ScrollView>
              </SwipeApproveFrame>
            )}
          </Form>
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** The customer orders a card to one of their accounts. */
export const OrderCardScene = sceneConnect(OrderCard, { sceneType: SceneType.ORDER_CARD });

const styles = StyleSheet.create({
  form: { paddingTop: 20, paddingBottom: 120 },
});
