import { useFormState } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { isDefined } from '~/base/helpers/values';
import { useIntl } from '~/content/formatting/useIntl';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentPanel } from '~/ui/scenes/payments/shared/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';
import { apiLabelMapping, findLabel } from './foreignOptions';
import { formatBankCode } from './foreignReceiver';
import type { ForeignPanelProps } from './PaymentSharedForeignPanelAccountFrom';
import { BankInformationListRow } from './rows/BankInformationListRow';
import { CostTypeInformationListRow } from './rows/CostTypeInformationListRow';
import { DateInformationListRow } from './rows/DateInformationListRow';
import { FeeEstimate } from './rows/FeeEstimate';
import type { ForeignRowProps } from './rows/ForeignRowProps';
import { PaymentCodeInformationListRow } from './rows/PaymentCodeInformationListRow';
import { useForeignTransferMandatoryFields } from './useForeignMandatoryFields';

export type ForeignInfoPanelProps = ForeignPanelProps & ForeignRowProps & { currentIndex: number };

const subscription = { values: true };

const useHeaderRows = ({
  validateForeignTransferResponse: response,
}: ForeignPanelProps['validation']) => {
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
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={panel.index === currentIndex ? undefined : headerRows}
      color={colorScheme.commonColors.payment.bg.variation3}
    >
      <View style={styles.rows}>
        <BankInformationListRow {...rowProps} />
        <CostTypeInformationListRow {...rowProps} />
        <PaymentCodeInformationListRow {...rowProps} />
        <DateInformationListRow {...rowProps} />
        <FeeEstimate response={rowProps.validation.validateForeignTransferResponse} />
      </View>
    </PaymentPanel>
  );
};

/** Below the handle of the panel. */
const styles = StyleSheet.create({ rows: { paddingTop: 40 } });
