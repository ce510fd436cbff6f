import { Country } from '~/api/types/Country';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import {
  CostType,
  type CreateForeignTransferPayload,
  type ForeignTransfer,
  type ForeignTransferError,
  type ForeignTransferOptions,
  type ForeignTransferRules,
  TransferPriority,
  type ValidateForeignTransferResponse,
} from '~/api/types/foreignTransfers';
import { PaymentAction } from '~/api/types/payments';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { clearingCodeMock, paymentCodeMock } from './transferCodes';

const fake = createFakerInstance();

const currencyCode = CurrencyCode.DKK;

export const foreignTransferOptions: ForeignTransferOptions = {
  transferPriority: [
    {
      fee: { currencyCode, flatRate: 50, percentualRate: 0 },
      value: TransferPriority.ORDINARY,
    },
    {
      fee: { currencyCode, flatRate: 290, percentualRate: 0.1 },
      value: TransferPriority.URGENT,
    },
  ],
  costType: [{ value: CostType.SHARED, isDefault: true, fee: { currencyCode, flatRate: 50 } }],
  blacklistedCountries: [],
  currencyCode: [{ value: CurrencyCode.USD }, { value: CurrencyCode.EUR }],
  paymentCode: paymentCodeMock,
  clearingCode: clearingCodeMock,
};

export const foreignTransferRules: ForeignTransferRules = {
  isIban: true,
  isSepa: true,
  bankCode: { isRequired: false, isEnabled: true },
  paymentCode: { isRequired: false, isEnabled: true },
  clearingCode: { isRequired: false, isEnabled: false },
};

const findErrors = ({
  amount,
  messageToPayee,
  recipient,
}: ForeignTransfer): ForeignTransferError[] =>
  [
    { field: 'amount', code: 'AmountRequired', value: amount },
    { field: 'recipient.name', code: 'RecipientNameRequired', value: recipient?.name },
    {
      field: 'recipient.address',
      code: 'RecipientAddressRequired',
      value: recipient?.address?.length,
    },
    {
      field: 'recipient.countryCode',
      code: 'RecipientCountryCodeRequired',
      value: recipient?.countryCode,
    },
    { field: 'messageToPayee', code: 'MessageToPayeeRequired', value: messageToPayee },
  ]
    .filter(({ value }) => !value)
    .map(({ field, code }) => ({ field, code }));

const validate = (transfer: ForeignTransfer): ValidateForeignTransferResponse => {
  if (!transfer.recipient) {
    throw new Error('Expected a recipient');
  }
  const bank = {
    name: fake.companyName(),
    countryCode: Country.DK,
    bicSwift: fake.bic(),
    address: [],
  };
  return {
    foreignTransfer: { ...transfer, recipient: { ...transfer.recipient, bank } },
    options: foreignTransferOptions,
    errors: findErrors(transfer),
    rules: foreignTransferRules,
  };
};

/** The back end sends either reply as the body of an error. */
export const foreignTransferResponse = ({
  action,
  foreignTransfer,
}: CreateForeignTransferPayload):
  | ValidateForeignTransferResponse
  | ApprovableSigningBundleOperations =>
  action === PaymentAction.VALIDATE
    ? validate(foreignTransfer)
    : { bundleOperationsToApprove: [signingBundleOperationStub()], outboxCombinedKey: '0' };
