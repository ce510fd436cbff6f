import { useFormState } from 'react-final-form';
import { isDefined } from '~/base/helpers/values';
import { useIntl } from '~/content/formatting/useIntl';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { ForeignInfoPanel, type ForeignInfoPanelProps } from './ForeignInfoPanel';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import { ForeignFormDescriptionKeys } from './foreignFormSections';
import { apiLabelMapping, findLabel } from './foreignOptions';
import { formatBankCode } from './foreignReceiver';
import { BankInformationListRow } from './rows/BankInformationListRow';
import { CostTypeInformationListRow } from './rows/CostTypeInformationListRow';
import { DateInformationListRow } from './rows/DateInformationListRow';
import { FeeEstimate } from './rows/FeeEstimate';
import { PaymentCodeInformationListRow } from './rows/PaymentCodeInformationListRow';
import { useForeignTransferMandatoryFields } from './useForeignMandatoryFields';

const { RECIPIENT_BANK, COST_TYPE, PAYMENT_CODE, DATE } = ForeignFormDescriptionKeys;

const subscription = { values: true };

const useHeaderRows = ({
  validateForeignTransferResponse: response,
}: ForeignInfoPanelProps['validation']) => {
  const labels = usePaymentLabels();
  const getField = useForeignTransferMandatoryFields();
  const { formatShortDate } = useIntl();
  const { values } = useFormState<ForeignTransferFormValues>({ subscription });
  const { costType, paymentCode } = response.options;
  return [
    {
      label: getField('recipient.bank.bankCode').label,
      value: formatBankCode(values.recipient_bank_bankCode, response),
    },
    { label: labels.foreignRecipientBank, value: values.recipient_bank_name },
    { value: values.recipient_bank_address?.filter(isDefined).join(', '), subtleValue: true },
    {
      label: labels.foreignCostInformationLabel,
      value: findLabel(apiLabelMapping(costType, labels.foreignCostTypes), values.costType),
    },
    {
      label: getField('paymentCode').label,
      value: findLabel(
        apiLabelMapping(paymentCode, labels.foreignPaymentCodes),
        values.paymentCode,
      ),
    },
    { label: labels.foreignPaymentCodeMessageLabel, value: values.paymentCodeMessage },
    {
      label: labels.foreignDateInformationLabel,
      value: values.transferDate && formatShortDate(values.transferDate),
    },
  ];
};

/** The receiver's bank, if nobody knows it, who pays the charges, and when the money is sent. */
export const PaymentSharedForeignPanelBankInfo = ({
  panel,
  isEnabled,
  currentIndex,
  ...rowProps
}: ForeignInfoPanelProps) => {
  const headerRows = useHeaderRows(rowProps.validation);
  return (
    <ForeignInfoPanel
      {...{ panel, isEnabled, currentIndex, headerRows }}
      rows={[
        [RECIPIENT_BANK, <BankInformationListRow key="bank" {...rowProps} />],
        [COST_TYPE, <CostTypeInformationListRow key="cost" {...rowProps} />],
        [PAYMENT_CODE, <PaymentCodeInformationListRow key="code" {...rowProps} />],
        [DATE, <DateInformationListRow key="date" {...rowProps} />],
      ]}
    >
      <FeeEstimate response={rowProps.validation.validateForeignTransferResponse} />
    </ForeignInfoPanel>
  );
};
