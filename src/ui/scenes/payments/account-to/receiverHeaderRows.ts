import { useBankInformation } from '~/api/queries/payments/useBankInformation';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useLookupTarnAccountSync } from '~/core/accountHolders/useLookupTarnAccount';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { keepDigits } from '~/ui/components/form/text-input/keepDigits';
import type { PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

type Numbers = { accountNumber?: string; clearingNumber?: string };

const withoutPadding = (number = '') => keepDigits(number).replace(/^0+/, '');

/** Some write an account number with leading zeros, blanks or points. */
export const isSameAccount = (a: Numbers, b: Numbers) =>
  withoutPadding(a.accountNumber) === withoutPadding(b.accountNumber) &&
  withoutPadding(a.clearingNumber) === withoutPadding(b.clearingNumber);

/** The first line says who it is, if anybody knows. */
const describeReceiver = (
  label: string,
  { name, number, note }: { name?: string; number?: string; note?: string },
): PanelHeaderLine[] => [
  ...(name
    ? [
        { label, value: name },
        { value: number, numeric: true, subtleValue: true },
      ]
    : [{ label, value: number, numeric: true }]),
  { value: note, subtleValue: true },
];

/** Sums up one of the customer's own accounts; a payment that was opened can go to somebody else. */
export const useInternalHeaderRows = () => {
  const { accountToShort, sameFromAndToAccountInfoText } = usePaymentLabels();
  const { safelyFormatAccountAndClearingNumber } = useSafelyFormatting();
  const findAccount = useLookupTarnAccountSync();
  const { accounts } = useDebitAllowedAccounts();
  const accountFromKey = useFormField<string>('accountFrom').value;
  const name = useFormField<string>('name').value;
  const accountFrom = accounts.find(
    ({ accountCombinedKey }) => accountCombinedKey === accountFromKey,
  );

  return (accountNumber = '', clearingNumber = ''): PanelHeaderLine[] => {
    const isAccountFrom =
      accountFrom &&
      isSameAccount(
        { accountNumber, clearingNumber },
        {
          accountNumber: accountFrom.accountNumber,
          clearingNumber: accountFrom.accountClearingNumber,
        },
      );
    return [
      ...describeReceiver(accountToShort, {
        name: findAccount({ accountNumber, clearingNumber })?.accountName ?? name,
        number: safelyFormatAccountAndClearingNumber(accountNumber, clearingNumber),
      }),
      ...(isAccountFrom ? [{ value: sameFromAndToAccountInfoText, warning: true }] : []),
    ];
  };
};

/** Sums up an account that was typed, with its bank. */
export const useExternalHeaderRows = (clearingNumber?: string) => {
  const { accountToShort } = usePaymentLabels();
  const { safelyFormatAccountAndClearingNumber } = useSafelyFormatting();
  const name = useFormField<string>('name').value;
  const { data: bank } = useBankInformation(clearingNumber ? { clearingNumber } : undefined);
  return (accountNumber?: string) =>
    describeReceiver(accountToShort, {
      name,
      number: safelyFormatAccountAndClearingNumber(accountNumber, clearingNumber),
      note: bank?.bankName,
    });
};

export const useSavedReceiverHeaderRows = () => {
  const { accountToShort } = usePaymentLabels();
  const { safelyFormatAccountAndClearingNumber } = useSafelyFormatting();
  return (accountNumber?: string, clearingNumber?: string, name?: string) =>
    describeReceiver(accountToShort, {
      name,
      number: safelyFormatAccountAndClearingNumber(accountNumber, clearingNumber),
    });
};

/** Sums up a Norwegian account that was typed; the note is whose it is, as the bank says. */
export const useExternalHeaderRowsNO = () => {
  const { accountToShort } = usePaymentLabels();
  const { safelyFormatAccountNumber } = useSafelyFormatting();
  const name = useFormField<string>('name').value;
  return (accountNumber?: string, note?: string) =>
    describeReceiver(accountToShort, {
      name,
      number: safelyFormatAccountNumber(accountNumber),
      note,
    });
};

export const useSavedReceiverHeaderRowsNO = () => {
  const { accountToShort } = usePaymentLabels();
  const { safelyFormatAccountNumber } = useSafelyFormatting();
  return (accountNumber?: string, name?: string) =>
    describeReceiver(accountToShort, { name, number: safelyFormatAccountNumber(accountNumber) });
};
