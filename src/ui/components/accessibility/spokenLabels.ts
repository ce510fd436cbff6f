import {
  compileTemplateAccountItemAccessibilityLabel,
  compileTemplateTransactionAccessibilityLabel,
} from '~/content/labels/labelTemplates';

/** A template keeps the placeholder of an empty text, which nobody wants to hear. */
const orBlank = (text: string) => text || ' ';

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
  text,
  shortDate,
  amount,
}: TransactionItem) =>
  compileTemplateTransactionAccessibilityLabel(label, {
    text: orBlank(text),
    date: orBlank(shortDate),
    amount: orBlank(amount),
  });

type AccountItem = {
  label: string;
  accountName: string;
  primaryBalance: string;
  accountNumber: string;
};

export const formatAccountItemAccessibilityLabel = ({
  label,
  accountName,
  primaryBalance,
  accountNumber,
}: AccountItem) =>
  compileTemplateAccountItemAccessibilityLabel(label, {
    accountName: orBlank(accountName),
    primaryBalance: orBlank(primaryBalance),
    accountNumber: orBlank(accountNumber),
  });

type Question = { title?: string; message?: string };

/** What a dialog is called: phones may read nothing else of it before its buttons. */
export const formatDialog = ({ title, message }: Question) =>
  [title, message].filter(Boolean).join('. ');

type AmountInput = { headerTitle: string; outputValue: string; currencySymbol: string };

export const formatAmountInput = ({ headerTitle, outputValue, currencySymbol }: AmountInput) =>
  [headerTitle, outputValue, currencySymbol].join(' ');
