import { useApi } from '~/api/provider/useApi';
import type { TarnAccount } from '~/api/types/accounts';
import type { DateString } from '~/api/types/dates';
import type { GiroData } from '~/api/types/giro';
import { MoneyTransferPaymentSpeedType, PaymentAction } from '~/api/types/payments';
import type { SigningBundleOperation } from '~/api/types/signing';
import { assertExists } from '~/base/assertExists';
import { mayBeDone } from '~/ui/scenes/signing/shared/attemptOutcome';
import { getRefusalLabelPrefix } from '~/ui/scenes/signing/shared/getRefusalLabelPrefix';
import { getOperations } from '~/ui/scenes/signing/shared/normalizeSignable';
import { fetchSwedishEInvoice } from '../internal/fetchSwedishEInvoice';
import { type EInvoiceItem, getEInvoice } from '../shared/paymentItemKinds';

export type EInvoicePayment = { readonly item: EInvoiceItem; readonly paymentDate: DateString };

type Taken = {
  readonly payment: EInvoicePayment;
  /** What the customer has to sign. */
  readonly operations: readonly SigningBundleOperation[];
};
type Failure = { readonly payment: EInvoicePayment; readonly error: unknown };

/** What the bank has taken, and what it has refused or not answered. */
export type EInvoiceOrder = {
  readonly taken: readonly Taken[];
  readonly failures: readonly Failure[];
};

/** Whether the bank may have taken it all the same. */
export const isInDoubt = ({ error }: Failure) => mayBeDone('sending', error);

export const isDuplicate = ({ error }: Failure) =>
  getRefusalLabelPrefix(error) === 'duplicateTransfer';

/** Makes out a payment for each e-invoice. */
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
    acceptedDuplicates: readonly EInvoiceItem[],
  ): Promise<readonly SigningBundleOperation[]> => {
    const { eInvoiceId, amount } = getEInvoice(item);
    const answer = await api.createGiroPayment({
      action: PaymentAction.POST,
      accountCombinedKey,
      amount: assertExists(amount.amount, 'An e-invoice without an amount').decimalValue,
      externalReferences: { eFaktura: eInvoiceId },
      giroData: await getGiroData(item),
      paymentDate,
      acceptDuplicate: acceptedDuplicates.includes(item),
      paymentSpeedOptions: MoneyTransferPaymentSpeedType.NORMAL,
    });
    return getOperations(answer);
  };

  return async (
    payments: readonly EInvoicePayment[],
    account: TarnAccount,
    acceptedDuplicates: readonly EInvoiceItem[] = [],
  ): Promise<EInvoiceOrder> => {
    const orders = await Promise.all(
      payments.map(async (payment): Promise<Taken | Failure> => {
        try {
          return { payment, operations: await pay(payment, account, acceptedDuplicates) };
        } catch (error) {
          return { payment, error };
        }
      }),
    );
    return {
      taken: orders.filter((order) => 'operations' in order),
      failures: orders.filter((order) => 'error' in order),
    };
  };
};
