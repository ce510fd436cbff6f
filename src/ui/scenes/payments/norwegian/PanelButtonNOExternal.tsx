import { useForm } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PanelButtonContainer } from '~/ui/scenes/payments/internal/PanelButtonContainer';
import { PanelButtonField } from '~/ui/scenes/payments/internal/PanelButtonField';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { usePaymentExternalInput } from '~/ui/scenes/payments/shared/receiver-input/usePaymentExternalInput';
import type { PaymentNOExternalFormValues } from './PaymentNOExternalFormValues';

type Props = {
  domesticTransferType: PaymentDomesticTransferType;
  setDomesticTransferType: (type: PaymentDomesticTransferType) => void;
  validateAccountNumberResult?: ValidateAccountNumberResult;
  /** With what the bank says of the account that was typed. */
  onChange: (result: ValidateAccountNumberResult | undefined) => void;
  editFuturePaymentMode: boolean;
};

/** Opens the screen on which an account number is typed, and shows what was typed there. */
export const PanelButtonNOExternal = ({
  domesticTransferType,
  setDomesticTransferType,
  validateAccountNumberResult,
  onChange,
  editFuturePaymentMode,
}: Props) => {
  const { externalActivateButtonAccountName } = usePaymentLabels();
  const { safelyFormatAccountNumber } = useSafelyFormatting();
  const form = useForm<PaymentNOExternalFormValues>('PanelButtonNOExternal');
  const accountNumber = useFormField<string>('giroNumberNO').value;
  const name = useFormField<string>('name').value;
  const { openPaymentExternalInput } = usePaymentExternalInput();
  const { bg, fg } = colorScheme.commonColors.payment;
  const isSelected = domesticTransferType === PaymentDomesticTransferType.EXTERNAL_ACCOUNT;

  const typeAccount = async () => {
    const typed = await openPaymentExternalInput({
      validateAccountNumberResult,
      editFuturePaymentMode,
      ...(isSelected && { accountNumber, name }),
    });
    form.batch(() => {
      form.change('name', typed.name);
      form.change('giroNumberNO', typed.accountNumber);
      form.change('receiverId', undefined);
    });
    setDomesticTransferType(PaymentDomesticTransferType.EXTERNAL_ACCOUNT);
    onChange(typed.validateAccountNumberResult);
  };
  return (
    <PanelButtonContainer
      // The answer may never come, and the button has to work again all the same.
      onPress={() => void typeAccount()}
      backgroundColor={bg.variation3}
      selected={isSelected}
    >
      <View style={styles.field}>
        <PanelButtonField
          labelText={externalActivateButtonAccountName}
          inputDetailText={isSelected ? safelyFormatAccountNumber(accountNumber) : undefined}
          colorSwatchForeground={fg}
        />
      </View>
    </PanelButtonContainer>
  );
};

const styles = StyleSheet.create({ field: { flex: 1, paddingHorizontal: 14 } });
