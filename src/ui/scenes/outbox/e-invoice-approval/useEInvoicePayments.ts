import { isUnanswered } from '~/api/errors/isUnanswered';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { eInvoicesQueryCategory } from '~/api/queries/eInvoices/useEInvoices';
import { paymentItemsQueryCategory } from '~/api/queries/outbox/usePaymentItems';
import type { TarnAccount } from '~/api/types/accounts';
import type { DateString } from '~/api/types/dates';
import type { GiroData } from '~/api/types/giro';
import { MoneyTransferPaymentSpeedType, PaymentAction } from '~/api/types/payments';
import type { SigningBundleOperation } from '~/api/types/signing';
import { assertExists } from '~/base/assertExists';
import { UnconfirmedSigningError } from '~/ui/scenes/signing/shared/signingErrors';
import { fetchSwedishEInvoice } from '../shared/fetchSwedishEInvoice';
import { type EInvoiceItem, getEInvoice } from '../shared/paymentItemKinds';

export type EInvoicePayment = { readonly item: EInvoiceItem; readonly paymentDate: DateString };

/** Makes out a payment for each e-invoice, and answers what the customer has to sign. */
export const useEInvoicePayments = () => {
  const api = useApi();

  const getGiroData = async (item: EInvoiceItem): Promise<GiroData> => {
    if ('eInvoiceSeItem' in item) {
      return (await fetchSwedishEInvoice(api, item.eInvoiceSeItem)).giroData;
    }
    const { creditAccountNumber, kid } = item.eInvoiceItem;
    return {
      giroNumber: assertExists(
        creditAccountNumber || undefined,
        'Expected creditAccountNumber to be defined',
      ),
      kid,
    };
  };

  const pay = async (
    { item, paymentDate }: EInvoicePayment,
    { accountCombinedKey }: TarnAccount,
  ): Promise<readonly SigningBundleOperation[]> => {
    const { eInvoiceId, amount } = getEInvoice(item);
    const { bundleOperationsToApprove } = await api.createGiroPayment({
      action: PaymentAction.POST,
      accountCombinedKey,
      amount: amount.amount.decimalValue,
      externalReferences: { eFaktura: eInvoiceId },
      giroData: await getGiroData(item),
      paymentDate,
      acceptDuplicate: true,
      paymentSpeedOptions: MoneyTransferPaymentSpeedType.NORMAL,
    });
    return bundleOperationsToApprove ?? [];
  };

  return async (payments: readonly EInvoicePayment[], account: TarnAccount) => {
    const outcomes = await Promise.allSettled(payments.map((payment) => pay(payment, account)));
    const operations = outcomes.flatMap((outcome) =>
      outcome.status === 'fulfilled' ? outcome.value : [],
    );
    const failure = outcomes.find(({ status }) => status === 'rejected');
    if (failure?.status === 'rejected') {
      // The others are made out by now: offered again, they would be paid twice.
      for (const category of [eInvoicesQueryCategory, paymentItemsQueryCategory]) {
        await queryClient.invalidateQueries({ queryKey: [category] });
      }
      const isOneTaken = outcomes.some(
        (outcome) => outcome.status === 'fulfilled' || isUnanswered(outcome.reason),
      );
      throw isOneTaken ? new UnconfirmedSigningError(undefined, failure.reason) : failure.reason;
    }
    return operations;
  };
};
