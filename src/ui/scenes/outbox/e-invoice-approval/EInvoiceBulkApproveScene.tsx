import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { sortAccounts } from '~/api/queries/accounts/sortAccounts';
import { getBankDay } from '~/api/queries/payments/bankClock';
import { useBankDays } from '~/api/queries/payments/useBankDays';
import type { TarnAccount } from '~/api/types/accounts';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDebitAllowedAccounts } from '~/core/accountHolders/usePayableAccounts';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { Form } from '~/ui/components/form/adapter/Form';
import { BoxInputSelectAccountField } from '~/ui/components/form/fields/BoxInputSelectAccountField';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BulkApprovalView } from '../internal/BulkApprovalView';
import { usePaymentItemDisplayModelFactory } from '../internal/usePaymentItemDisplayModelFactory';
import { OutboxPaymentListItem } from '../shared/OutboxPaymentListItem';
import { type EInvoiceItem, getEInvoice, getPaymentItemKey } from '../shared/paymentItemKinds';
import { getPaymentDay } from './getPaymentDay';
import { useEInvoiceApproval } from './useEInvoiceApproval';
import type { EInvoicePayment } from './useEInvoicePayments';

type LabelKey = 'fromAccountLabel' | 'eInvoicesToApprovalLabel' | 'swipeApproveText';
type Values = { debitor: TarnAccount };

type ApprovalProps = {
  payments: readonly EInvoicePayment[];
  proposedAccount: TarnAccount;
  onTaken?: (refused: readonly EInvoiceItem[]) => void;
};

const EInvoiceApproval = ({ payments, proposedAccount, onTaken }: ApprovalProps) => {
  const { labels } = useLabelProvider<LabelKey>();
  const { formatShortDate } = useIntl();
  const { createPaymentItemDisplayModel } = usePaymentItemDisplayModelFactory();
  // The accounts are read anew while the customer signs: their choice must stay.
  const [initialValues] = useState<Values>({ debitor: proposedAccount });
  const describe = ({ item, paymentDate }: EInvoicePayment) => ({
    ...createPaymentItemDisplayModel(item),
    date: formatShortDate(paymentDate),
    status: getEInvoice(item).status,
  });
  const { approvalState, receipt, approve } = useEInvoiceApproval({ payments, describe, onTaken });
  return (
    <Form<Values> initialValues={initialValues} onSubmit={approve}>
      {({ handleSubmit }) => (
        <BulkApprovalView
          swipeApproveText={labels.swipeApproveText}
          approvalState={approvalState}
          receipt={receipt}
          onApprove={handleSubmit}
        >
          <ScrollView contentContainerStyle={styles.content}>
            <BoxInputSelectAccountField
              fieldId="debitor"
              mandatoryFormField={{ label: labels.fromAccountLabel, validationRules: [] }}
              state="debit"
            />
            <TextBrand
              text={labels.eInvoicesToApprovalLabel}
              fontSizeName="rabbit"
              style={styles.heading}
            />
            {payments.map((payment) => (
              <OutboxPaymentListItem
                key={getPaymentItemKey(payment.item)}
                isSummary
                model={describe(payment)}
              />
            ))}
          </ScrollView>
        </BulkApprovalView>
      )}
    </Form>
  );
};

export type EInvoiceBulkApprovePayload = {
  readonly eInvoices: readonly EInvoiceItem[];
  /** The bank has taken all but these. */
  readonly onTaken?: (refused: readonly EInvoiceItem[]) => void;
};

const EInvoiceBulkApprove = ({ route }: SceneProps<EInvoiceBulkApprovePayload>) => {
  const { eInvoices, onTaken } = route.params.payload;
  const { country } = useIntl();
  const bankDays = useBankDays();
  const debitable = useDebitAllowedAccounts();
  const [proposedAccount] = sortAccounts(debitable.accounts);
  useErrorHandler(bankDays.data ? undefined : bankDays.error);
  useErrorHandler(debitable.error);

  const firstBankDay = bankDays.data?.find(({ isBankDay }) => isBankDay)?.date;
  return (
    <HubSpokeContainer backgroundColor={colorScheme.mutedColors.mute1.bg.color}>
      <LoadView loading={bankDays.isLoading || debitable.isLoading}>
        {firstBankDay && proposedAccount && (
          <EInvoiceApproval
            proposedAccount={proposedAccount}
            onTaken={onTaken}
            payments={eInvoices.map((item) => ({
              item,
              paymentDate: getPaymentDay(getEInvoice(item).dueDate, country, {
                today: getBankDay(),
                firstBankDay,
              }),
            }))}
          />
        )}
      </LoadView>
    </HubSpokeContainer>
  );
};

/** E-invoices that the customer is about to pay together, and what came of them. */
export const EInvoiceBulkApproveScene = sceneConnect(EInvoiceBulkApprove, {
  sceneType: SceneType.E_INVOICE_BULK_APPROVE,
});

const styles = StyleSheet.create({
  content: { paddingTop: 10, paddingBottom: 150 },
  heading: { marginHorizontal: 20, marginTop: 20, marginBottom: 10 },
});
