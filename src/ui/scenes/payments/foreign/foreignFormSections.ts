import { getIn, type SubmissionErrors, setIn } from 'final-form';
import type {
  ForeignTransferError,
  ValidateForeignTransferResponse,
} from '~/api/types/foreignTransfers';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import type { ForeignTransferFormValues } from './ForeignTransferFormValues';

/** Parts of the form that are checked, or marked, together. */
export const ForeignFormDescriptionKeys = {
  AMOUNT: 'Amount',
  COST_TYPE: 'CostType',
  CLEARING_CODE: 'ClearingCode',
  PAYMENT_CODE: 'PaymentCode',
  ACCOUNT_NUMBER: 'AccountNumber',
  RECIPIENT_BANK: 'RecipientBank',
  BANK_INFO: 'BankInfo',
  RECIPIENT: 'Recipient',
  RECIPIENT_INFO: 'RecipientInfo',
  DATE: 'Date',
  MESSAGE: 'Message',
} as const;
export type ForeignFormDescriptionKeys =
  (typeof ForeignFormDescriptionKeys)[keyof typeof ForeignFormDescriptionKeys];

type FieldName = keyof ForeignTransferFormValues;

const bankFields: readonly FieldName[] = [
  'recipient_bank_bankCode',
  'recipient_bank_name',
  'recipient_bank_address',
];
const recipientFields: readonly FieldName[] = [
  'recipient_name',
  'recipient_address',
  'recipient_countryCode',
];

const sections: Readonly<Record<ForeignFormDescriptionKeys, readonly FieldName[]>> = {
  Amount: ['amount'],
  Date: ['transferDate', 'transferPriority'],
  AccountNumber: ['recipient_accountNumber', 'recipient_bank_bicSwift'],
  BankInfo: [...bankFields, 'transferDate', 'paymentCode', 'costType'],
  RecipientBank: bankFields,
  Recipient: recipientFields,
  RecipientInfo: [...recipientFields, 'messageToPayee'],
  Message: ['messageToPayee'],
  CostType: ['costType'],
  ClearingCode: ['clearingCode'],
  PaymentCode: ['paymentCode'],
};

/** The bank's "recipient.address" is the form's "recipient_address". */
const toFieldName = (field: string) => field.replaceAll('.', '_');

const isOfSection = (section: ForeignFormDescriptionKeys, field: string) =>
  sections[section].some((name) => name === toFieldName(field));

export const isMissingValue = ({ code }: ForeignTransferError) => code.includes('Required');

/** "recipient.address[1]" is the second line of an address. */
const splitLine = (field: string) => {
  const [, path = field, line = '0'] = /^(.*)\[([0-2])\]$/.exec(field) ?? [];
  return { path, line };
};

/**
 * The errors that concern a section, in the shape of the form's values, for its fields to show;
 * nothing if there are none. Those of an address stand at one of its lines. A refusal that doesn't say
 * what is wrong is an error of no field.
 */
export const getSectionErrors = (
  errors: readonly ForeignTransferError[] | undefined,
  section: ForeignFormDescriptionKeys,
  errorMappings: readonly LabelMapping[] = [],
): SubmissionErrors => {
  if (!errors) {
    return {};
  }
  const concerning = errors.filter(({ field }) => isOfSection(section, splitLine(field).path));
  return concerning.reduce<SubmissionErrors>((collected, { field, code }) => {
    const { path, line } = splitLine(field);
    const name = toFieldName(path);
    return setIn(
      collected ?? {},
      name.endsWith('_address') ? `${name}[${line}]` : name,
      errorMappings.find(({ key }) => key === code)?.label ?? code,
    );
  }, undefined);
};

/** Whether a form's errors concern a section. */
export const hasSectionErrors = (
  section: ForeignFormDescriptionKeys,
  submitErrors: object | undefined,
) => sections[section].some((name) => getIn(submitErrors ?? {}, name) !== undefined);

/** Whether the bank misses something in a section. */
export const isRequiredSection = (
  { errors }: ValidateForeignTransferResponse,
  section: ForeignFormDescriptionKeys,
) => Boolean(errors?.some((error) => isMissingValue(error) && isOfSection(section, error.field)));

export const hasForeignValidationError = (
  { errors }: ValidateForeignTransferResponse,
  name: FieldName,
) => Boolean(errors?.some(({ field }) => toFieldName(field) === name));
