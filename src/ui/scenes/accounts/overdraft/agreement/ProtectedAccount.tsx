import type { SweepAgreementAccount } from '~/api/types/accounts';
import type { MandatoryFieldConfig } from '~/content/dataContext/MandatoryFieldConfig';
import { useIntl } from '~/content/formatting/useIntl';
import { useFormValues } from '~/ui/components/form/adapter/useFormValues';
import { BoxInput } from '~/ui/components/form/box-inputs/BoxInput';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';

type Props = {
  mandatoryFormField: MandatoryFieldConfig;
  /** That of an agreement: only another agreement could protect another account. */
  agreedAccount?: SweepAgreementAccount;
  disabled: boolean;
  disabledAccounts: readonly string[];
};

export const ProtectedAccount = ({ mandatoryFormField, agreedAccount, ...choice }: Props) => {
  const { formatAccountAndClearingNumber } = useIntl();
  const { setValue } = useFormValues();
  if (agreedAccount) {
    const { accountNumber, clearingNumber } = agreedAccount.bankAccountNumber ?? {};
    return (
      <BoxInput
        title={mandatoryFormField.label}
        value={[
          agreedAccount.accountName,
          formatAccountAndClearingNumber(accountNumber, clearingNumber),
        ]}
        disabled
      />
    );
  }
  return (
    <BoxInputSelectAccountField
      {...choice}
      fieldId="protectedAccount"
      mandatoryFormField={mandatoryFormField}
      state="debit"
      localeCurrencyAccountsOnly
      // Other accounts may cover this one.
      onChange={() => setValue('coverageAccounts', [])}
    />
  );
};
