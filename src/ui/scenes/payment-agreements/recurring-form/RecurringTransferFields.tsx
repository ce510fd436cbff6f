import { getBankDay } from '~/api/queries/payments/bankClock';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import type { MandatoryFormFields } from '~/content/dataContext/MandatoryFieldConfig';
import { SceneType } from '~/content/dataContext/SceneType';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxInputDatePickerField } from '~/ui/components/form/box-inputs/BoxInputDatePickerField';
import { BoxSelectInputField } from '~/ui/components/form/box-inputs/BoxSelectInputField';
import { BoxTextInputFields } from '~/ui/components/form/fields/BoxTextInputFields';
import { FieldAmountInputListRow } from '~/ui/components/form/fields/FieldAmountInputListRow';
import { FieldSenderAndRecipientListRow } from '../shared/FieldSenderAndRecipientListRow';
import { getFrequencyOptions, type RecurringTransferFormValues } from './recurringTransferValues';

const testIds = obtainFunctionalTestElements(SceneType.RECURRING_TRANSFER_CREATE_EDIT);

type Props = {
  fields: MandatoryFormFields;
  currencyCode: string;
  nonBankDays: readonly Date[];
};

export const RecurringTransferFields = ({ fields, currencyCode, nonBankDays }: Props) => {
  const { labels } = useLabelProvider<{ frequencyHelpTexts?: readonly LabelMapping[] }>();
  const { getValue } = useFormValues();
  const firstPaymentDate = getValue('firstPaymentDate') as
    | RecurringTransferFormValues['firstPaymentDate']
    | undefined;
  const today = dateUtc(getBankDay());
  const disabledDays = [today.toDate(), ...nonBankDays].map(toDateTimeString);
  const getConfig = (id: string) => getMandatoryField(fields, id);
  return (
    <>
      <FieldAmountInputListRow
        id="amount"
        mandatoryFieldConfig={getConfig('amount')}
        currencyCode={currencyCode}
        maximumFractionDigits={2}
        minValue={0.001}
        testID={testIds.amountRowId}
      />
      {/* The bank's texts have the two sides the other way round. */}
      <FieldSenderAndRecipientListRow
        senderId="sender"
        recipientId="recipient"
        mandatoryFormFields={{ sender: getConfig('creditor'), recipient: getConfig('debitor') }}
        testID={testIds.accountRow}
      />
      <BoxSelectInputField
        id="frequency"
        mandatoryFieldConfig={getConfig('frequency')}
        sceneTitle={getConfig('frequency').label}
        options={getFrequencyOptions(labels.frequencyHelpTexts)}
        testID={testIds.frequencyRow}
      />
      <BoxInputDatePickerField
        id="firstPaymentDate"
        mandatoryFieldConfig={getConfig('firstPaymentDate')}
        minDate={today.toDate()}
        disabledDays={disabledDays}
        testID={testIds.dateBeginRow}
      />
      <BoxInputDatePickerField
        id="lastPaymentDate"
        mandatoryFieldConfig={getConfig('lastPaymentDate')}
        minDate={
          firstPaymentDate ? dateUtc(firstPaymentDate).add(1, 'day').toDate() : today.toDate()
        }
        disabledDays={disabledDays}
        showClearButton
        testID={testIds.dateEndRow}
      />
      <BoxTextInputFields
        fields={[
          { id: 'transactionNoteSender', mandatoryFieldConfig: getConfig('transactionNoteSender') },
        ]}
        sceneTitle={getConfig('transactionNoteSender').label}
        testID={testIds.textOwnAccountRow}
      />
      <BoxTextInputFields
        fields={[
          {
            id: 'transactionNoteReceiver',
            mandatoryFieldConfig: getConfig('transactionNoteReceiver'),
          },
        ]}
        sceneTitle={getConfig('transactionNoteReceiver').label}
        autoFocus
        testID={testIds.textReceiverAccountRow}
      />
    </>
  );
};
