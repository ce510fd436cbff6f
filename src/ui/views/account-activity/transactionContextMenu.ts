import { Country } from '~/api/types/Country';
import { FutureScheduledPaymentDetailsType } from '~/api/types/enums';
import { type FuturePayment, FuturePaymentPermissions } from '~/api/types/futurePayments';
import type { ActionSheetAction } from '~/ui/components/dialog/DialogOptions';

export const TransactionItemContextMenuAction = { DELETE: 0, EDIT: 1, VIEW: 2 } as const;
export type TransactionItemContextMenuAction =
  (typeof TransactionItemContextMenuAction)[keyof typeof TransactionItemContextMenuAction];

export type ContextMenuLabels = {
  readonly transactionContextMenuDeleteTitle: string;
  readonly transactionContextMenuEditTitle: string;
};

type Item = Pick<FuturePayment, 'permissions' | 'scheduledPaymentType'>;

const { MONEY_TRANSFER, GIRO_PAYMENT, FOREIGN_TRANSFER, AVTALE_GIRO } =
  FutureScheduledPaymentDetailsType;

/** The bank may permit changes of others, too, but there is no form for them. */
const typesWithForm: readonly (string | undefined)[] = [
  MONEY_TRANSFER,
  GIRO_PAYMENT,
  FOREIGN_TRANSFER,
  AVTALE_GIRO,
];

/** Swedish transfers abroad can only be deleted and made anew. */
export const isPaymentItemEditable = (
  { permissions, scheduledPaymentType }: Item,
  country: Country,
) =>
  Boolean(permissions?.includes(FuturePaymentPermissions.EDIT)) &&
  typesWithForm.includes(scheduledPaymentType) &&
  !(country === Country.SE && scheduledPaymentType === FOREIGN_TRANSFER);

export const buildTransactionItemContextMenuV2 = (
  item: Item,
  hasEInvoiceSupport: boolean,
  { labels, generalLabels }: { labels: ContextMenuLabels; generalLabels: Record<string, string> },
  country: Country,
) => {
  const { DELETE, EDIT, VIEW } = TransactionItemContextMenuAction;
  const actions: ActionSheetAction[] = [];
  if (item.permissions?.includes(FuturePaymentPermissions.REJECT)) {
    actions.push({ id: DELETE, title: labels.transactionContextMenuDeleteTitle, icon: 'trash' });
  }
  if (isPaymentItemEditable(item, country)) {
    actions.push({ id: EDIT, title: labels.transactionContextMenuEditTitle, icon: 'pen' });
  }
  if (hasEInvoiceSupport) {
    actions.push({ id: VIEW, title: generalLabels.dialogDetailButton ?? '', icon: 'eye' });
  }
  return actions;
};
