/*
 * Describes the login forms of other banks: which fields to fill in, which kinds of account can be
 * read and what help to show. The fields are built up in layers, from one with all flags off to
 * user, secret and digit fields that switch on what they need. The forms combine these, and their
 * keys become the names by which a provider row picks its form.
 */
import {
  type TinkProvider,
  TinkProviderCapabilities,
  type TinkProviderField,
} from '~/api/types/tink';

/**
 * Spread first into the fields below, so that each states only the flags that differ. With
 * satisfies the flags keep their exact type, and the compiler knows that all six are there.
 */
const emptyField = {
  checkbox: false,
  immutable: false,
  masked: false,
  numeric: false,
  optional: false,
  sensitive: false,
} satisfies Partial<TinkProviderField>;

const methodField: TinkProviderField = {
  ...emptyField,
  description: 'Please choose your authentication method',
  name: 'selectAuthMethodField',
  selectOptions: [
    { text: 'MitID', value: 'mitId' },
    { text: 'NemID', value: 'nemId' },
  ],
};

const userField: TinkProviderField = {
  ...emptyField,
  description: 'User-ID',
  name: 'username',
  hint: 'CPR or NemID number.',
};
const numericUserField: TinkProviderField = { ...userField, numeric: true };

/**
 * Also the base of the digit fields, which therefore stay masked and sensitive.
 */
const secretField: TinkProviderField = {
  ...emptyField,
  description: 'PASSWORD',
  name: 'PASSWORD',
  masked: true,
  sensitive: true,
};

/**
 * Replaces the description but keeps the name 'PASSWORD', so a code is sent under the same field
 * name as a password. A count of 4 gives the hint 'NNNN', a minimum and maximum length of 4 and
 * the pattern ([0-9]{4}). Another count needs its own error text, since the choice below knows
 * only four and six.
 */
const toDigitsField = (description: string, count: 4 | 6): TinkProviderField => ({
  ...secretField,
  description,
  hint: 'N'.repeat(count),
  numeric: true,
  minLength: count,
  maxLength: count,
  pattern: `([0-9]{${count}})`,
  patternError: count === 4 ? 'Please enter four digits.' : 'Please enter 6 digits.',
});

const { CHECKING_ACCOUNTS, CREDIT_CARDS, INVESTMENTS, LOANS, SAVINGS_ACCOUNTS } =
  TinkProviderCapabilities;
/**
 * Three kinds of account; the list below adds loans and savings, and ownMobileCode adds savings
 * alone.
 */
const cardsAndInvestments = [CHECKING_ACCOUNTS, CREDIT_CARDS, INVESTMENTS];
const allAccounts = [...cardsAndInvestments, LOANS, SAVINGS_ACCOUNTS];

const generalHelp =
  "Please authenticate yourself using the same credentials you normally use in your bank's mobile banking app.";

/**
 * Required takes away any optional marks, so a form that leaves out one of these four properties
 * doesn't compile.
 */
type SignInForm = Required<
  Pick<TinkProvider, 'capabilities' | 'fields' | 'multiFactor' | 'passwordHelpText'>
>;

/** The ways in which the demo's other banks let their customers log in. */
export const signInForms = {
  chooseMethod: {
    capabilities: allAccounts,
    fields: [methodField],
    multiFactor: false,
    passwordHelpText: 'Sample password help text.',
  },
  password: {
    capabilities: allAccounts,
    fields: [userField, secretField],
    multiFactor: false,
    passwordHelpText: generalHelp,
  },
  pinCode: {
    capabilities: allAccounts,
    fields: [
      { ...numericUserField, description: 'CPR no./User no.', hint: 'CPR or User number.' },
      toDigitsField('Pin Code', 4),
    ],
    multiFactor: false,
    passwordHelpText: "Use the same pin code as you would in your bank's mobile app.",
  },
  mobileCode: {
    capabilities: cardsAndInvestments,
    fields: [numericUserField, toDigitsField('Mobile code', 6)],
    multiFactor: false,
    passwordHelpText: generalHelp,
  },
  ownMobileCode: {
    capabilities: [...cardsAndInvestments, SAVINGS_ACCOUNTS],
    fields: [numericUserField, toDigitsField('Mobile code', 6)],
    multiFactor: true,
    passwordHelpText:
      "Use the mobile code of the bank's own app. You choose it in the net bank, on the page Mobile bank.",
  },
  serviceCode: {
    capabilities: allAccounts,
    fields: [numericUserField, toDigitsField('Service code', 4)],
    multiFactor: false,
    passwordHelpText: "Use the 4-digit service code of the bank's own mobile app.",
  },
} satisfies Record<string, SignInForm>;

/**
 * Follows the keys above by itself. This works because signInForms is checked with satisfies:
 * declared as a Record, its keys would widen to string and a misspelt form name would compile.
 */
export type SignInFormName = keyof typeof signInForms;
