import type { TarnAccount } from '~/api/types/accounts';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import type { PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';
import { PaymentAccountGroups } from '~/ui/scenes/payments/internal/PaymentAccountGroups';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { hasInsufficientFunds } from '~/ui/scenes/payments/internal/paymentPanelRules';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  /** What else is settled already; the header then shows also before there is an account. */
  moreHeaderRows?: readonly PanelHeaderLine[];
  isHeaderHidden?: boolean;
};

/** The account that is paid from. */
export const PaymentSharedPanelAccountFrom = ({
  panel,
  isEnabled,
  onComplete,
  moreHeaderRows = [],
  isHeaderHidden = false,
}: Props) => {
  const labels = usePaymentLabels();
  const { safelyFormatAccountAndClearingNumber } = useSafelyFormatting();
  const { accounts, error } = useDebitAllowedAccounts();
  const accountFrom = useFormField<string>('accountFrom');
  const amount = useFormField<number>('amount').value ?? 0;
  const currencyCode = useFormField<string>('currencyCode').value ?? '';
  const isShort = (account: TarnAccount) => hasInsufficientFunds(account, amount, currencyCode);

  // A payment that was opened can come from an account that can't be chosen any more.
  const { account: chosen } = useTarnAccount(accountFrom.value ?? '');
  const accountRows = chosen && [
    { label: labels.accountFromShort, value: chosen.accountName },
    {
      value: safelyFormatAccountAndClearingNumber(
        chosen.accountNumber,
        chosen.accountClearingNumber,
      ),
      numeric: true,
      subtleValue: true,
    },
    { value: isShort(chosen) ? labels.amountWarningText : undefined, warning: true },
  ];

  const headerRows = [...(accountRows ?? []), ...moreHeaderRows];
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={headerRows.length > 0 && !isHeaderHidden ? headerRows : undefined}
    >
      <PaymentPanelTitle title={labels.accountFrom} />
      <PaymentAccountGroups
        accounts={accounts}
        error={error}
        selectedAccountCombinedKey={accountFrom.value}
        onAccountPress={({ accountCombinedKey }) => {
          accountFrom.change(accountCombinedKey);
          onComplete();
        }}
        warningLabel={labels.amountWarningText}
        renderWarning={isShort}
        testIdLocationDescription="AccountFrom"
      />
    </PaymentPanel>
  );
};
