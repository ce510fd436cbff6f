import { useForm } from 'react-final-form';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useCreditAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { useInternalHeaderRows } from '~/ui/scenes/payments/account-to/receiverHeaderRows';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import { PaymentAccountGroups } from '~/ui/scenes/payments/internal/PaymentAccountGroups';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';

type Props = { panel: PanelRecord; isEnabled: boolean; onComplete: () => void };

/** The own account that is paid to. */
export const PaymentNOInternalPanelAccountTo = ({ panel, isEnabled, onComplete }: Props) => {
  const { accountTo } = usePaymentLabels();
  const form = useForm<DomesticTransferFormValues>('PaymentNOInternalPanelAccountTo');
  const { accounts, error } = useCreditAllowedAccounts();
  const accountNumber = useFormField<string>('accountNumber').value ?? '';
  const clearingNumber = useFormField<string>('clearingNumber').value ?? '';
  const { account } = useTarnAccount({ accountNumber, clearingNumber });
  const getHeaderRows = useInternalHeaderRows();
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={
        accountNumber && clearingNumber ? getHeaderRows(accountNumber, clearingNumber) : undefined
      }
    >
      <PaymentPanelTitle title={accountTo} />
      <PaymentAccountGroups
        accounts={accounts}
        error={error}
        selectedAccountCombinedKey={account?.accountCombinedKey}
        onAccountPress={(chosen) => {
          form.batch(() => {
            form.change('accountNumber', chosen.accountNumber);
            form.change('clearingNumber', chosen.accountClearingNumber);
            // A payment that was saved can have been meant for somebody else.
            form.change('receiverId', undefined);
            form.change('name', undefined);
            form.change('moneyTransferPaymentSpeed', MoneyTransferPaymentSpeedType.NORMAL);
          });
          onComplete();
        }}
        testIdLocationDescription="AccountTo"
      />
    </PaymentPanel>
  );
};
