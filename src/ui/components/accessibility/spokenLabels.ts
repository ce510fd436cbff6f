import type { DecimalDescription } from '~/api/types/money';
import {
  compileTemplateAccountItemAccessibilityLabel,
  compileTemplateTransactionAccessibilityLabel,
} from '~/content/labels/labelTemplates';

type TransactionItem = {
  /** The template, from the labels of the screen. */
  label: string;
  text: string;
  shortDate: string;
  amount: DecimalDescription | undefined;
};

export const formatTransactionItemAccessibilityLabel = ({
  label,
  text,
  shortDate,
  amount,
}: TransactionItem) =>
  compileTemplateTransactionAccessibilityLabel(label, {
    text,
    date: shortDate,
    amount: String(amount?.decimalValue ?? ''),
  });

type AccountItem = {
  label: string;
  accountName: string;
  primaryBalance: string;
  accountNumber: string;
};

export const formatAccountItemAccessibilityLabel = ({ label, ...texts }: AccountItem) =>
  compileTemplateAccountItemAccessibilityLabel(label, texts);

type AmountInput = { headerTitle: string; outputValue: string; currencySymbol: string };

export const formatAmountInput = ({ headerTitle, outputValue, currencySymbol }: AmountInput) =>
  [headerTitle, outputValue, currencySymbol].join(' ');
