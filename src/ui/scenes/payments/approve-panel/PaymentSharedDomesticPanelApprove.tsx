import type { ReactNode } from 'react';
import type { BankDay } from '~/api/types/payments';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import type { PaymentSpeedOptionFilter } from '~/ui/scenes/payments/internal/paymentSpeedOptions';
import { usePaymentApproveMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentApproveMandatoryFormFields';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentApprovePanel } from './PaymentApprovePanel';
import { PaymentApproveSaveSwitch } from './PaymentApproveSaveSwitch';
import { PaymentV2DatePicker } from './PaymentV2DatePicker';
import { useMessagesNoteFields } from './useMessagesNoteFields';

export type DomesticPanelApproveProps = {
  panel: PanelRecord;
  isEnabled: boolean;
  /** Between own accounts. */
  internalTransfer: boolean;
  saveForLater: boolean;
  onChangeSaveForLater: (saveForLater: boolean) => void;
  userCanSaveForLater: boolean;
  bankDays: readonly BankDay[];
  ignoreBankDays?: boolean;
  hasTransactionNoteReceiver?: boolean;
  paymentSpeedOptionFilter?: PaymentSpeedOptionFilter;
  saveForLaterDisableState?: boolean;
  /** More fields, between the notes and the switch. */
  moreFields?: ReactNode;
  children?: ReactNode;
};

/** What is settled before a transfer is approved: when, with which texts, and whether it is sent. */
export const PaymentSharedDomesticPanelApprove = ({
  panel,
  isEnabled,
  internalTransfer,
  saveForLater,
  onChangeSaveForLater,
  userCanSaveForLater,
  bankDays,
  ignoreBankDays,
  hasTransactionNoteReceiver = true,
  paymentSpeedOptionFilter,
  saveForLaterDisableState = false,
  moreFields,
  children,
}: DomesticPanelApproveProps) => {
  const labels = usePaymentLabels();
  const mandatoryFields = usePaymentApproveMandatoryFormFields();
  const noteFields = useMessagesNoteFields(hasTransactionNoteReceiver);
  return (
    <PaymentApprovePanel panel={panel} isEnabled={isEnabled}>
      <PaymentV2DatePicker
        paymentApproveMandatoryFields={mandatoryFields}
        internalTransfer={internalTransfer}
        bankDays={bankDays}
        ignoreBankDays={ignoreBankDays}
        paymentSpeedOptionFilter={paymentSpeedOptionFilter}
      />
      <BoxTextInputFields
        fields={noteFields}
        titleIcon="message"
        title={labels.messageNoteText}
        sceneTitle={labels.messageNoteSceneTitle}
      />
      {moreFields}
      {!internalTransfer && userCanSaveForLater && (
        <PaymentApproveSaveSwitch
          label={labels.saveForLaterSwitchLabel}
          savePayment={saveForLater}
          onValueChange={onChangeSaveForLater}
          border={false}
          disabled={saveForLaterDisableState}
        />
      )}
      {children}
    </PaymentApprovePanel>
  );
};
