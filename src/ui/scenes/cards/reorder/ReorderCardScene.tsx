import { ScrollView, StyleSheet } from 'react-native';
import type { PaymentCardKeyPayload } from '~/api/types/cards';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { styling } from '~/ui/components/layout/styling';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SwipeApproveFrame } from '~/ui/components/swipe-approve/SwipeApproveFrame';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useReordering } from './useReordering';

type LabelKey = 'reorderCardRichText' | 'orderCardButton' | 'receiptHeader' | 'receiptBody';

const ReorderCard = ({ navigation, route }: SceneProps<PaymentCardKeyPayload>) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { swipeApproveState, reorder } = useReordering(route.params.payload.cardCombinedKey);
  const backgroundColor = colorScheme.mutedColors.mute2.bg.color;
  return (
    <HubSpokeContainer
      backgroundColor={backgroundColor}
      showNavigation={swipeApproveState !== SwipeApproveState.PENDING}
    >
      <SwipeApproveFrame
        swipeApproveState={swipeApproveState}
        backgroundColor={backgroundColor}
        label={labels.orderCardButton}
        onApprove={reorder}
        receipt={
          <SimpleActionReceipt
            icon="checkmark"
            title={labels.receiptHeader}
            message={labels.receiptBody}
          />
        }
        onReceiptClosed={() => navigation.goBack()}
      >
        <ScrollView contentContainerStyle={styles.text}>
          <HtmlText html={labels.reorderCardRichText} />
        </ScrollView>
      </SwipeApproveFrame>
    </HubSpokeContainer>
  );
};

/** A customer whose card is worn out has a new one sent. */
export const ReorderCardScene = sceneConnect(ReorderCard, { sceneType: SceneType.REORDER_CARD });

const styles = StyleSheet.create({
  text: { paddingTop: 40, paddingBottom: 140, paddingHorizontal: styling.sceneMarginLarge },
});
