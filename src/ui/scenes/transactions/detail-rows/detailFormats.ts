import type { BankAccountNumber, NamedBankAccountNumber } from '~/api/types/accounts';
import type { AmountWithCurrency } from '~/api/types/money';
import type { SigningInformation } from '~/api/types/signing';
import { toLocalDay } from '~/base/helpers/dates';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';

/** The texts of the details screen, with the payment codes of the foreign transfers. */
export type DetailLabels = Readonly<Record<string, string>> & {
  readonly expressPaymentStatusMap?: readonly LabelMapping[];
  readonly futureDetailsPaymentCodes?: readonly LabelMapping[];
};

type Detail = string | readonly string[] | null | undefined | false;

/**
 * Label key, value, whether the row is there (by default, when it has a value), and what identifies it
 * (by default, its label key).
 */
export type DetailRow = readonly [
  labelKey: string,
  detail: Detail,
  isShown?: boolean,
  dataAttr?: string,
];

export const createRows = (
  labels: Readonly<Record<string, unknown>>,
  rows: readonly DetailRow[],
): DescriptionListItem[] =>
  rows
    .filter(([, detail, isShown = Boolean(detail && detail.length > 0)]) => isShown)
    .map(([labelKey, detail, , dataAttr = labelKey]) => ({
      term: labels[labelKey] as string,
      detail: detail || '',
      dataAttr,
    }));

export const isCompleteAccount = (
  account: Partial<BankAccountNumber> | undefined,
): account is BankAccountNumber => Boolean(account?.accountNumber && account.clearingNumber);

export const withoutEmpty = (lines: readonly (string | undefined)[]) =>
  lines.filter((line): line is string => Boolean(line));

type SenderLines = {
  readonly senderNameAndAddress1?: string;
  readonly senderNameAndAddress2?: string;
  readonly senderNameAndAddress3?: string;
  readonly senderNameAndAddress4?: string;
  readonly senderNameAndAddress5?: string;
};

export const getSenderLines = (lines: SenderLines | undefined) =>
  withoutEmpty([
    lines?.senderNameAndAddress1,
    lines?.senderNameAndAddress2,
    lines?.senderNameAndAddress3,
    lines?.senderNameAndAddress4,
    lines?.senderNameAndAddress5,
  ]);

export const createFormats = (i18n: I18n) => ({
  date: (value: string | undefined) => (value ? i18n.formatShortDate(value) : undefined),
  /** What a customer does after midnight is not told as the day before's. */
  dayOfMoment: (value: string | undefined) =>
    value ? i18n.formatShortDate(toLocalDay(value)) : undefined,
  amount: (value: AmountWithCurrency | undefined) =>
    i18n.formatCurrency(value?.amount?.decimalValue, value?.currencyCode),
  amountWithCode: (value: AmountWithCurrency | undefined) => formatMoney(i18n, value),
  rate: (value: number, minimumFractionDigits: number | undefined) =>
    i18n.formatNumber({ value, formatOptions: { minimumFractionDigits } }),
  account: (account: BankAccountNumber | undefined) =>
    i18n.formatAccountAndClearingNumber(account?.accountNumber, account?.clearingNumber),
  accountWithName: (account: NamedBankAccountNumber) => [
    i18n.formatAccountAndClearingNumber(account.accountNumber, account.clearingNumber),
    account.accountName ?? '',
  ],
});

export type DetailFormats = ReturnType<typeof createFormats>;

export const getSigningRows = ({
  creator,
  approver,
  secondApprover,
}: SigningInformation = {}): DetailRow[] => [
  ['futureDetailsSigningCreator', creator?.name],
  [secondApprover?.name ? 'futureDetailsSigningApprover' : 'singleApprover', approver?.name],
  ['futureDetailsSecondSigningApprover', secondApprover?.name],
];
