import { useFormState } from 'react-final-form';
import { cleanupList } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { ForeignInfoPanel, type ForeignInfoPanelProps } from './ForeignInfoPanel';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import { ForeignFormDescriptionKeys, isRequiredSection } from './foreignFormSections';
import { apiLabelMapping, findLabel, getAvailableCountries } from './foreignOptions';
import { ClearingCodeInformationListRow } from './rows/ClearingCodeInformationListRow';
import { MessageInformationListRow } from './rows/MessageInformationListRow';
import { RecipientInformationListRow } from './rows/RecipientInformationListRow';
import { useForeignTransferMandatoryFields } from './useForeignMandatoryFields';

const { RECIPIENT, MESSAGE, CLEARING_CODE } = ForeignFormDescriptionKeys;

const subscription = { values: true };

const useHeaderRows = ({
  validateForeignTransferResponse: response,
}: ForeignInfoPanelProps['validation']) => {
  const labels = usePaymentLabels();
  const getField = useForeignTransferMandatoryFields();
  const { values } = useFormState<ForeignTransferFormValues>({ subscription });
  const mark = (label: string, section: ForeignFormDescriptionKeys) =>
    isRequiredSection(response, section) ? `${label} *` : label;
  const countries = getAvailableCountries(response, labels.foreignCountries);
  const clearingCodes = apiLabelMapping(response.options.clearingCode, labels.foreignClearingCodes);
  return [
    {
      label: mark(labels.foreignRecipient, RECIPIENT),
      value: values.recipient_name || '-',
    },
    { value: cleanupList(values.recipient_address)?.join(', '), subtleValue: true },
    { value: findLabel(countries, values.recipient_countryCode), subtleValue: true },
    {
      label: mark(getField('messageToPayee').label, MESSAGE),
      value: values.messageToPayee || '-',
    },
    { label: getField('clearingCode').label, value: findLabel(clearingCodes, values.clearingCode) },
  ];
};

/** Who gets the money, and what the receiver is told. */
export const PaymentSharedForeignPanelRecipientInfo = ({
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
        [RECIPIENT, <RecipientInformationListRow key="recipient" {...rowProps} />],
        [MESSAGE, <MessageInformationListRow key="message" {...rowProps} />],
        [CLEARING_CODE, <ClearingCodeInformationListRow key="clearing" {...rowProps} />],
      ]}
    />
  );
};
