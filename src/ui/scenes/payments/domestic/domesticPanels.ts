import type { PanelProgress } from '~/ui/scenes/payments/frame/useOpenInitialPanel';
import type { DomesticTransferFormValues } from '~/ui/scenes/payments/internal/DomesticTransferFormValues';
import type { FieldsSupportEntry } from '~/ui/scenes/payments/internal/PaymentStackProps';
import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { PaymentSharedDomesticPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

const { MAIN, ACCOUNT_FROM, ACCOUNT_TO, APPROVE } = PaymentSharedDomesticPanels;

export const fieldsSupportListSharedDomestic: readonly FieldsSupportEntry[] = [
  { panelKey: MAIN, fields: ['amount'] },
  { panelKey: ACCOUNT_FROM, fields: ['accountFrom'] },
  { panelKey: ACCOUNT_TO, fields: ['accountNumber', 'clearingNumber'] },
  {
    panelKey: APPROVE,
    fields: [
      'transferDate',
      'moneyTransferPaymentSpeed',
      'transactionNoteReceiver',
      'transactionNoteSender',
    ],
  },
];

const approval: PanelProgress = { currentIndex: 3, completedIndex: 2 };

/** A customer who changes the account of a complete transfer is back at its approval. */
export const getDomesticProgress = (payload: PaymentPayload | undefined) => ({
  [ACCOUNT_FROM]: ({ completedIndex }: PanelProgress) =>
    completedIndex > 1 ? approval : { currentIndex: 2, completedIndex: payload?.values ? 2 : 1 },
  [ACCOUNT_TO]: () => approval,
});

type Filled = { values: DomesticTransferFormValues };

const hasAccountFrom = ({ values }: Filled) => Boolean(values.accountFrom);

export const domesticHeaderPressEnabled = {
  [ACCOUNT_TO]: hasAccountFrom,
  [APPROVE]: ({ values }: Filled) => Boolean(values.accountNumber && values.clearingNumber),
};

/** The bank knows who receives a transfer to come, also where it doesn't tell the whole account. */
export const editHeaderPressEnabled = { [ACCOUNT_TO]: hasAccountFrom, [APPROVE]: hasAccountFrom };

export const withoutReceiver = (fieldsSupportList: readonly FieldsSupportEntry[]) =>
  fieldsSupportList.map((entry) =>
    entry.panelKey === ACCOUNT_TO ? { ...entry, fields: [] } : entry,
  );
