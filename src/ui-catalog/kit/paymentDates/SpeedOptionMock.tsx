import { PaymentDatePickerBoxInputField } from '~/ui/scenes/payments/approve-panel/PaymentDatePickerBoxInputField';
import { requiredRule } from '~/ui-catalog/kit/requiredRule';
import type { SpeedOptionSample } from './speedOptionMocks';

const speedOptionLabels = {
  standardTransferLabel: 'Standard',
  standardTransferNote: '',
  expressTransferLabel: 'Straksoverførsel',
  expressTransferNote: '(Gebyr 2,00 DKK)',
  sameDayTransferLabel: 'Sammedags overførsel',
  sameDayTransferNote: '(Gebyr 2,00 DKK)',
};

/** A field for a payment's date and speed. It stands in a form with the sample's `initialValues`. */
export const SpeedOptionMock = ({ speedOptionMock }: { speedOptionMock: SpeedOptionSample }) => {
  const { title, idDate, idMoneyTransferPaymentSpeed, disabledDays, speedOptionConfig } =
    speedOptionMock;
  return (
    <PaymentDatePickerBoxInputField
      idDate={idDate}
      idMoneyTransferPaymentSpeed={idMoneyTransferPaymentSpeed}
      titleIcon="calendarStroke"
      mandatoryFieldConfigDate={{ label: title, validationRules: [requiredRule] }}
      mandatoryFieldConfigMoneyTransferPaymentSpeed={{
        label: 'Transfer',
        validationRules: [requiredRule],
      }}
      paymentSpeedConfig={speedOptionConfig}
      speedOptionLabels={speedOptionLabels}
      speedOptionListRowTitle="Overfør som"
      disabledBankDays={disabledDays}
      paymentDatePickerSceneTitle="Dato"
      internalTransfer={false}
    />
  );
};
