import { useForm } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { useIntl } from '~/content/formatting/useIntl';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import { PanelButtonContainer } from '~/ui/scenes/payments/internal/PanelButtonContainer';
import { PanelButtonField } from '~/ui/scenes/payments/internal/PanelButtonField';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { usePaymentExternalInput } from '~/ui/scenes/payments/shared/receiver-input/usePaymentExternalInput';

type Props = {
  domesticTransferType: PaymentDomesticTransferType;
  setDomesticTransferType: (type: PaymentDomesticTransferType) => void;
  onChange: () => void;
};

/** Opens the screen on which an account at any bank is typed, and shows what was typed there. */
export const PanelButtonSharedDomesticExternal = ({
  domesticTransferType,
  setDomesticTransferType,
  onChange,
}: Props) => {
  const labels = usePaymentLabels();
  const { formatAccountNumber, formatClearingNumber } = useIntl();
  const form = useForm<DomesticTransferFormValues>('PanelButtonSharedDomesticExternal');
  const accountNumber = useFormField<string>('accountNumber').value;
  const clearingNumber = useFormField<string>('clearingNumber').value;
  const name = useFormField<string>('name').value;
  const { openPaymentExternalInput } = usePaymentExternalInput();
  const { bg, fg } = colorScheme.commonColors.payment;
  const isSelected = domesticTransferType === PaymentDomesticTransferType.EXTERNAL_ACCOUNT;

  const typeAccount = async () => {
    const typed = await openPaymentExternalInput(
      isSelected ? { clearingNumber, accountNumber, name } : {},
    );
    form.batch(() => {
      form.change('clearingNumber', typed.clearingNumber);
      form.change('accountNumber', typed.accountNumber);
      form.change('name', typed.name);
      form.change('receiverId', undefined);
    });
    setDomesticTransferType(PaymentDomesticTransferType.EXTERNAL_ACCOUNT);
    onChange();
  };

  return (
    <PanelButtonContainer
      // The answer may never come, and the button has to work again all the same.
      onPress={() => void typeAccount()}
      backgroundColor={bg.variation3}
      selected={isSelected}
    >
      <View style={styles.clearingNumber}>
        <PanelButtonField
          labelText={labels.externalActivateButtonClearingNumber}
          inputDetailText={
            isSelected && clearingNumber ? formatClearingNumber(clearingNumber) : undefined
          }
          colorSwatchForeground={fg}
        />
      </View>
      <View
        style={[
          styles.line,
          { width: isSelected ? 2 : 1, backgroundColor: isSelected ? fg.color : fg.shade2 },
        ]}
      />
      <View style={styles.accountNumber}>
        <PanelButtonField
          labelText={labels.externalActivateButtonAccountNumber}
          inputDetailText={
            isSelected && accountNumber ? formatAccountNumber(accountNumber) : undefined
          }
          colorSwatchForeground={fg}
        />
      </View>
    </PanelButtonContainer>
  );
};

const styles = StyleSheet.create({
  clearingNumber: { flex: 2, paddingHorizontal: 14 },
  line: { alignSelf: 'stretch' },
  accountNumber: { flex: 5, paddingHorizontal: 14 },
});
