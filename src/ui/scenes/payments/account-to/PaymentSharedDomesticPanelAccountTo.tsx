import { useForm } from 'react-final-form';
import type { TarnAccount } from '~/api/types/accounts';
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useCreditAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentPanelTitle } from '~/ui/components/stack-panels/PaymentPanelTitle';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/shared/DomesticTransferFormValues';
import { PaymentAccountGroups } from '~/ui/scenes/payments/shared/PaymentAccountGroups';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentPanel } from '~/ui/scenes/payments/shared/PaymentPanel';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { usePaymentLabels } from '~/ui/scenes/payments/shared/usePaymentLabels';

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  domesticTransferType: PaymentDomesticTransferType;
  setDomesticTransferType: (type: PaymentDomesticTransferType) => void;
  initialValues: DomesticTransferFormValues;
  payloadType?: PaymentPayloadType;
};

/** The account that is paid to. */
export const PaymentSharedDomesticPanelAccountTo = ({
  panel,
  isEnabled,
  onComplete,
  domesticTransferType,
  setDomesticTransferType,
  initialValues,
  payloadType,
}: Props) => {
  const labels = usePaymentLabels();
  const form = useForm<DomesticTransferFormValues>('PaymentSharedDomesticPanelAccountTo');
  const { safelyFormatAccountAndClearingNumber } = useSafelyFormatting();
  const { accounts } = useCreditAllowedAccounts();
  const accountNumber = useFormField<string>('accountNumber').value ?? '';
  const clearingNumber = useFormField<string>('clearingNumber').value ?? '';
  const { account } = useTarnAccount({ accountNumber, clearingNumber });

  const chooseAccount = (chosen: TarnAccount) => {
    form.batch(() => {
      form.change('accountNumber', chosen.accountNumber);
      form.change('clearingNumber', chosen.accountClearingNumber);
      if (domesticTransferType !== PaymentDomesticTransferType.INTERNAL_ACCOUNT) {
        form.change('receiverId', undefined);
        form.change('name', undefined);
        form.change('transferDate', initialValues.transferDate);
        form.change('moneyTransferPaymentSpeed', initialValues.moneyTransferPaymentSpeed);
      }
    });
    setDomesticTransferType(PaymentDomesticTransferType.INTERNAL_ACCOUNT);
    onComplete();
  };

  const headerRows = [
    { label: labels.accountToShort, value: account?.accountName },
    {
      value: safelyFormatAccountAndClearingNumber(accountNumber, clearingNumber),
      numeric: true,
      subtleValue: true,
    },
  ];
  return (
    <PaymentPanel
      panel={panel}
      isEnabled={isEnabled}
      headerRows={accountNumber && clearingNumber ? headerRows : undefined}
    >
      {payloadType !== PaymentPayloadType.EDIT_FUTURE && (
        <>
          <PaymentPanelTitle title={labels.accountTo} />
          <PaymentAccountGroups
            accounts={accounts}
            selectedAccountCombinedKey={account?.accountCombinedKey}
            onAccountPress={chooseAccount}
            testIdLocationDescription="AccountTo"
          />
        </>
      )}
    </PaymentPanel>
  );
};
