import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { compileCount } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TextPlainCopy } from '~/ui/components/text/TextPlainCopy';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentTransferType } from '~/ui/scenes/payments/shared/PaymentTransferType';
import { SceneFooterDrawer } from '~/ui/views/scene-footer-drawer/SceneFooterDrawer';
import type { TransactionBulkSelector } from './useTransactionBulkSelector';

type Props = { active: boolean } & Pick<
  TransactionBulkSelector,
  | 'totalTransactionSumFormatted'
  | 'totalTransactionSum'
  | 'totalNumberSelected'
  | 'transferSumEnabled'
  | 'clearBulkSelector'
  | 'closeTransactionBulkSelector'
>;

const createPaymentPayload = (sum = 0) => ({
  type: PaymentTransferType.UNDETERMINED,
  payloadType: PaymentPayloadType.NORMAL,
  initialPaymentTap: PaymentTransferType.DOMESTIC,
  values: { amount: Math.abs(sum) },
  requestInitialPanelIndex: 0,
  currentIndexAfterNextButtonPress: 1,
});

/** How many rows are selected, what they come to, and what can be done with the sum. */
export const TransactionBulkSelectionFooter = ({
  active,
  totalTransactionSumFormatted,
  totalTransactionSum,
  totalNumberSelected,
  transferSumEnabled,
  clearBulkSelector,
  closeTransactionBulkSelector,
}: Props) => {
  const { labels } = useLabelProvider<
    | 'bulkTransactionTotalSum'
    | 'bulkTransactionButtonClear'
    | 'bulkTransactionButtonTransferSum'
    | 'copySumLabel'
  >(SceneType.ACCOUNT);
  const { navigateOverlayRequest } = useAppNavigation();
  const transferSum = () => {
    navigateOverlayRequest(
      SceneProcedures.paymentV2Scene(createPaymentPayload(totalTransactionSum)),
    );
    closeTransactionBulkSelector();
  };
  const title = compileCount(labels.bulkTransactionTotalSum, {
    count: String(totalNumberSelected),
  });
  // Who listens is far from it in the list.
  useAnnouncement(totalNumberSelected > 0 && `${title} ${totalTransactionSumFormatted}`);
  return (
    <SceneFooterDrawer active={active} height={120}>
      <View style={styles.content}>
        <View style={styles.row}>
          <TextPlain text={title} fontSize={14} />
          <TextPlainCopy
            text={totalTransactionSumFormatted}
            copyValue={totalTransactionSum?.toString()}
            copyDescriptionLabel={labels.copySumLabel}
            fontSize={20}
            fontWeight="black"
          />
        </View>
        <View style={styles.row}>
          <ButtonPlain
            type="light"
            title={labels.bulkTransactionButtonClear}
            disabled={totalTransactionSum === 0}
            onPress={clearBulkSelector}
          />
          {transferSumEnabled && (
            <ButtonPlain
              type="action"
              icon="arrowAway"
              title={labels.bulkTransactionButtonTransferSum}
              disabled={!totalTransactionSum}
              onPress={transferSum}
            />
          )}
        </View>
      </View>
    </SceneFooterDrawer>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'space-evenly', paddingHorizontal: 20 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
});
