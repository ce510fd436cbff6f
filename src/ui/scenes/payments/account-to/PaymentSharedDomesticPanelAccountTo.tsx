import { useState } from 'react';
import { useForm } from 'react-final-form';
import { StyleSheet, View } from 'react-native';
import { isTransferReceiver } from '~/api/guards/receiverGuards';
import type { TarnAccount } from '~/api/types/accounts';
import { MoneyTransferPaymentSpeedType } from '~/api/types/payments';
import { type Receiver, ReceiverType } from '~/api/types/receivers';
import { useTarnAccount } from '~/core/accountHolders/useLookupTarnAccount';
import { useCreditAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import type { PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';
import { clearFields } from '~/ui/scenes/payments/internal/clearFields';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import { PaymentAccountGroups } from '~/ui/scenes/payments/internal/PaymentAccountGroups';
import { PaymentPanel } from '~/ui/scenes/payments/internal/PaymentPanel';
import { PaymentTabButton } from '~/ui/scenes/payments/internal/PaymentTabButton';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { SavedReceiversView } from '~/ui/scenes/payments/receivers/SavedReceiversView';
import { PaymentDomesticTransferType } from '~/ui/scenes/payments/shared/PaymentDomesticTransferType';
import { PaymentPayloadType } from '~/ui/scenes/payments/shared/PaymentPayloadType';
import { PaymentPanelTitle } from '../internal/PaymentPanelTitle';
import { PanelButtonSharedDomesticExternal } from './PanelButtonSharedDomesticExternal';
import {
  useExternalHeaderRows,
  useInternalHeaderRows,
  useSavedReceiverHeaderRows,
} from './receiverHeaderRows';

const AccountToTab = { INTERNAL: 'Internal', SAVED: 'Saved' } as const;
type AccountToTab = (typeof AccountToTab)[keyof typeof AccountToTab];

const { INTERNAL_ACCOUNT, EXTERNAL_ACCOUNT, SAVED_RECEIVERS, UNDETERMINED } =
  PaymentDomesticTransferType;

type Props = {
  panel: PanelRecord;
  isEnabled: boolean;
  onComplete: () => void;
  domesticTransferType: PaymentDomesticTransferType;
  setDomesticTransferType: (type: PaymentDomesticTransferType) => void;
  initialValues: DomesticTransferFormValues;
  payloadType?: PaymentPayloadType;
};

const useHeaderRows = (domesticTransferType: PaymentDomesticTransferType) => {
  const accountNumber = useFormField<string>('accountNumber').value;
  const clearingNumber = useFormField<string>('clearingNumber').value;
  const name = useFormField<string>('name').value;
  const getInternalRows = useInternalHeaderRows();
  const getExternalRows = useExternalHeaderRows(clearingNumber);
  const getSavedReceiverRows = useSavedReceiverHeaderRows();
  if (!accountNumber || !clearingNumber) {
    return undefined;
  }
  const rows: Partial<Record<PaymentDomesticTransferType, () => PanelHeaderLine[]>> = {
    [INTERNAL_ACCOUNT]: () => getInternalRows(accountNumber, clearingNumber),
    [EXTERNAL_ACCOUNT]: () => getExternalRows(accountNumber),
    [SAVED_RECEIVERS]: () => getSavedReceiverRows(accountNumber, clearingNumber, name),
  };
  return rows[domesticTransferType]?.() ?? [];
};

/** The account that is paid to: an own one, one of a saved receiver, or any other that is typed. */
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
  const [tab, setTab] = useState<AccountToTab>(AccountToTab.INTERNAL);
  const form = useForm<DomesticTransferFormValues>('PaymentSharedDomesticPanelAccountTo');
  const { accounts, error } = useCreditAllowedAccounts();
  const isEdit = payloadType === PaymentPayloadType.EDIT_FUTURE;
  const { value: accountNumber = '' } = useFormField<string>('accountNumber', {
    // Of a payment to come the bank knows it.
    validate: (number) => (number || isEdit ? undefined : labels.accountTo),
  });
  const clearingNumber = useFormField<string>('clearingNumber').value ?? '';
  const receiverId = useFormField<number>('receiverId').value;
  const { account } = useTarnAccount({ accountNumber, clearingNumber });
  const headerRows = useHeaderRows(domesticTransferType);

  const chooseAccount = (chosen: TarnAccount) => {
    form.batch(() => {
      form.change('accountNumber', chosen.accountNumber);
      form.change('clearingNumber', chosen.accountClearingNumber);
      if (domesticTransferType !== INTERNAL_ACCOUNT) {
        form.change('receiverId', undefined);
        form.change('name', undefined);
        form.change('transferDate', initialValues.transferDate);
        // That of a saved payment would be charged, and can't be changed any more.
        form.change('moneyTransferPaymentSpeed', MoneyTransferPaymentSpeedType.NORMAL);
      }
    });
    setDomesticTransferType(INTERNAL_ACCOUNT);
    onComplete();
  };

  const takeReceiver = (receiver: Receiver) => {
    if (!isTransferReceiver(receiver)) {
      return;
    }
    const { creditAccount } = receiver.moneyTransfer;
    form.batch(() => {
      form.change('accountNumber', creditAccount.number);
      form.change('clearingNumber', creditAccount.clearingNumber);
      form.change('name', receiver.name);
      form.change('receiverId', receiver.id);
    });
  };

  const chooseReceiver = (receiver: Receiver) => {
    setDomesticTransferType(SAVED_RECEIVERS);
    takeReceiver(receiver);
    onComplete();
  };

  const clearReceiver = () => {
    setDomesticTransferType(UNDETERMINED);
    clearFields(form, ['accountNumber', 'clearingNumber', 'name', 'receiverId']);
  };

  return (
    <PaymentPanel panel={panel} isEnabled={isEnabled} headerRows={headerRows}>
      {!isEdit && (
        <>
          <PaymentPanelTitle title={labels.accountTo} />
          <PanelButtonSharedDomesticExternal
            domesticTransferType={domesticTransferType}
            setDomesticTransferType={setDomesticTransferType}
            onChange={onComplete}
          />
          <View style={styles.tabs}>
            <PaymentTabButton
              title={labels.accountToInternalTab}
              active={tab === AccountToTab.INTERNAL}
              onPress={() => setTab(AccountToTab.INTERNAL)}
            />
            <PaymentTabButton
              title={labels.accountToExternalTab}
              active={tab === AccountToTab.SAVED}
              onPress={() => setTab(AccountToTab.SAVED)}
            />
          </View>
          {tab === AccountToTab.INTERNAL ? (
            <PaymentAccountGroups
              accounts={accounts}
              error={error}
              selectedAccountCombinedKey={account?.accountCombinedKey}
              onAccountPress={chooseAccount}
              testIdLocationDescription="AccountTo"
            />
          ) : (
            <SavedReceiversView
              receiverType={ReceiverType.MONEY_TRANSFER}
              receiverId={receiverId}
              isSavedReceiver={domesticTransferType === SAVED_RECEIVERS}
              onReceiverSelected={chooseReceiver}
              onHeldReceiverChanged={takeReceiver}
              onHeldReceiverDeleted={clearReceiver}
            />
          )}
        </>
      )}
    </PaymentPanel>
  );
};

const styles = StyleSheet.create({
  tabs: { flexDirection: 'row', marginHorizontal: 10, marginVertical: 20 },
});
