import {
  compileTemplateAccountItemAccessibilityLabel,
  compileTemplateTransactionAccessibilityLabel,
} from '~/content/labels/labelTemplates';

/** A template keeps the placeholder of an empty text, which nobody wants to hear. */
const withBlanks = <Key extends string>(texts: Record<Key, string>) =>
  Object.fromEntries(
    Object.entries<string>(texts).map(([key, text]) => [key, text || ' ']),
  ) as Record<Key, string>;

type TransactionItem = {
  /** The template, from the labels of the screen. */
  label: string;
  text: string;
  shortDate: string;
  /** With its currency. */
  amount: string;
};

export const formatTransactionItemAccessibilityLabel = ({
  label,
  shortDate,
  ...texts
}: TransactionItem) =>
  compileTemplateTransactionAccessibilityLabel(label, withBlanks({ ...texts, date: shortDate }));

type AccountItem = {
  label: string;
  accountName: string;
  primaryBalance: string;
  accountNumber: string;
};

export const formatAccountItemAccessibilityLabel = ({ label, ...texts }: AccountItem) =>
  compileTemplateAccountItemAccessibilityLabel(label, withBlanks(texts));

type Question = { title?: string; message?: string };

/** What a dialog is called: phones may read nothing else of it before its buttons. */
export const formatDialog = ({ title, message }: Question) =>
  [title, message].filter(Boolean).join('. ');

type AmountInput = { headerTitle: string; outputValue: string; currencySymbol: string };

export const formatAmountInput = ({ headerTitle, outputValue, currencySymbol }: AmountInput) =>
  [headerTitle, outputValue, currencySymbol].join(' ');
