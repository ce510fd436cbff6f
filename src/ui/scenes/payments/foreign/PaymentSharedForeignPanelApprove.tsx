import { StyleSheet, View } from 'react-native';
import { compileWithBankName } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentApprovePanel } from '~/ui/scenes/payments/approve-panel/PaymentApprovePanel';
import { PaymentApproveSaveSwitch } from '~/ui/scenes/payments/approve-panel/PaymentApproveSaveSwitch';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  saveForLater: boolean;
  onChangeSaveForLater: (saveForLater: boolean) => void;
  userCanSaveForLater: boolean;
};

/** Whether the transfer is sent now, and for what the bank doesn't answer. */
export const PaymentSharedForeignPanelApprove = ({
  panel,
  isEnabled,
  saveForLater,
  onChangeSaveForLater,
  userCanSaveForLater,
}: Props) => {
  const { saveForLaterSwitchLabel, foreignPaymentLegalMessage } = usePaymentLabels();
  const { bankName = '' } = useLabelProvider().generalLabels;
  return (
    <PaymentApprovePanel panel={panel} isEnabled={isEnabled}>
      <View style={styles.content}>
        {userCanSaveForLater && (
          <PaymentApproveSaveSwitch
            label={saveForLaterSwitchLabel}
            savePayment={saveForLater}
            onValueChange={onChangeSaveForLater}
            border={false}
          />
        )}
        <InfoTextNote text={compileWithBankName(foreignPaymentLegalMessage, { bankName })} />
      </View>
    </PaymentApprovePanel>
  );
};

/** Below the handle of the panel. */
const styles = StyleSheet.create({ content: { paddingTop: 20 } });
