import type {
  ForeignTransfer,
  ValidateForeignTransferResponse,
  ValidateFutureForeignPaymentPayload,
} from '~/api/types/foreignTransfers';
import type { ApprovableSigningBundleOperations } from '~/api/types/signing';
import {
  foreignTransferOptions,
  foreignTransferRules,
} from '~/mocks/stubs/foreignTransfers/foreignTransferResponse';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

export const validateFutureForeignPaymentResponseStub = ({
  amount,
  currencyCode,
  messageToPayee,
  transferPriority,
  transferDate,
  paymentCode,
  paymentCodeMessage,
}: ValidateFutureForeignPaymentPayload): ValidateForeignTransferResponse => ({
  foreignTransfer: {
    amount,
    currencyCode,
    recipient: {},
    messageToPayee,
    transferPriority,
    transferDate,
    paymentCode,
    paymentCodeMessage,
  } as ForeignTransfer,
  options: foreignTransferOptions,
  errors: [
    ...(amount ? [] : [{ field: 'amount', code: 'AmountRequired' }]),
    ...(messageToPayee ? [] : [{ field: 'messageToPayee', code: 'MessageToPayeeRequired' }]),
  ],
  rules: foreignTransferRules,
});

const createEditReply = (): ApprovableSigningBundleOperations => ({
  bundleOperationsToApprove: [signingBundleOperationStub()],
  outboxCombinedKey: '42',
});

export const updateFutureForeignPaymentResponseStub = createEditReply;
export const editFutureGiroPaymentResponseStub = createEditReply;
export const editFutureAvtaleGiroResponseStub = createEditReply;
export const editFutureMoneyTransferResponseStub = createEditReply;

export const deleteFuturePaymentResponseStub = () => signingBundleOperationStub();
