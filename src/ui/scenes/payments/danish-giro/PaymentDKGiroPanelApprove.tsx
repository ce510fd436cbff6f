import { getBankDay } from '~/api/queries/payments/bankClock';
import type { GiroTypeDK } from '~/api/types/enums';
import type { BankDay } from '~/api/types/payments';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentApprovePanel } from '~/ui/scenes/payments/approve-panel/PaymentApprovePanel';
import { PaymentApproveSaveSwitch } from '~/ui/scenes/payments/approve-panel/PaymentApproveSaveSwitch';
import { useBankDaysDatePickerOptions } from '~/ui/scenes/payments/internal/useBankDaysDatePickerOptions';
import { usePaymentApproveMandatoryFormFields } from '~/ui/scenes/payments/internal/usePaymentApproveMandatoryFormFields';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { getSlipField } from './giroFieldRules';
import { getGiroFieldForApproveScene } from './giroFields';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  saveForLater: boolean;
  onChangeSaveForLater: (saveForLater: boolean) => void;
  userCanSaveForLater: boolean;
  bankDays: readonly BankDay[];
  isEditFuturePaymentModeEnabled: boolean;
};

/** When a slip is paid, and with which texts. */
export const PaymentDKGiroPanelApprove = ({
  panel,
  isEnabled,
  saveForLater,
  onChangeSaveForLater,
  userCanSaveForLater,
  bankDays,
  isEditFuturePaymentModeEnabled,
}: Props) => {
  const labels = usePaymentLabels();
  const mandatoryFields = usePaymentApproveMandatoryFormFields();
  const { disabledDays, maxDate } = useBankDaysDatePickerOptions(bankDays, false);
  const { getValue } = useFormValues();
  const giroType = getValue('giroType') as GiroTypeDK;

  const noteFields = getGiroFieldForApproveScene(giroType).map((id) => ({
    id,
    mandatoryFieldConfig: getSlipField(mandatoryFields, id, isEditFuturePaymentModeEnabled),
    showClearButton: true,
  }));
  const [onlyField] = noteFields;
  return (
    <PaymentApprovePanel panel={panel} isEnabled={isEnabled}>
      <BoxInputDatePickerField
        id="transferDate"
        mandatoryFieldConfig={getMandatoryField(mandatoryFields, 'transferDate')}
        minDate={getBankDay()}
        disabledDays={disabledDays}
        maxDate={maxDate}
        sceneTitle={labels.paymentDatePickerSceneTitle}
      />
      <BoxTextInputFields
        // Another type of slip has other fields.
        key={giroType}
        fields={noteFields}
        sceneTitle={
          noteFields.length > 1
            ? labels.moreOptionsSceneTitle
            : onlyField?.mandatoryFieldConfig.label
        }
        disabled={isEditFuturePaymentModeEnabled}
      />
      {userCanSaveForLater && !isEditFuturePaymentModeEnabled && (
        <PaymentApproveSaveSwitch
          label={labels.saveForLaterSwitchLabel}
          savePayment={saveForLater}
          onValueChange={onChangeSaveForLater}
          border={false}
        />
      )}
    </PaymentApprovePanel>
  );
};
