/*
 * Answers the mocked requests for foreign transfers, both new ones and changes to a payment that
 * is still to come. Each of the four replies sends its transfer through the same check, so
 * validating and ordering refuse the same faults. For a change, the stored transfer is first
 * merged with the changed fields, and the merged whole is checked.
 */
import type {
  CreateForeignTransferPayload,
  ForeignTransfer,
  UpdateFutureForeignPaymentPayload,
  ValidateForeignTransferPayload,
  ValidateFutureForeignPaymentPayload,
} from '~/api/types/foreignTransfers';
import { changeFutureMovement, findFutureMovement } from '~/mocks/customer/futurePayments';
import { getForeignCharge } from '~/mocks/customer/toAccountCurrency';
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';
import { checkForeignTransfer } from './foreignTransferChecks';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { answerOrder } from './paymentReplies';
import { changeWhenSigned } from './signedChanges';

/** The bank answers a transfer with faults by an error that tells them. */
const check = (transfer: ForeignTransfer) => {
  const answer = checkForeignTransfer(transfer);
  // Throwing ends the calling handler too, so with one or more errors no order is answered and no
  // change is prepared.
  if (answer.errors.length > 0) {
    throw { body: answer };
  }
  return answer;
};

export const validateForeignTransfer: MakeReply = () =>
  replyFromRequest(({ foreignTransfer }: ValidateForeignTransferPayload) => check(foreignTransfer));

export const createForeignTransfer: MakeReply = () =>
  replyFromRequest((abroad: CreateForeignTransferPayload) => {
    // The bank keeps it with what it has found out about the receiver's bank.
    const { foreignTransfer } = check(abroad.foreignTransfer);
    return answerOrder({ abroad: { ...abroad, foreignTransfer } });
  });

/** The payment to come, as it would be after the change. */
const applyChange = (change: ValidateFutureForeignPaymentPayload): ForeignTransfer => {
  // Both keys are taken out so that they don't end up among the transfer's fields; the debit
  // account comes back as debitor. A field the change leaves out keeps its stored value: with 500
  // stored and only a new date sent, the amount stays 500.
  const { futurePaymentCombinedKey, debitAccountCombinedKey, ...changed } = change;
  const way = findFutureMovement(futurePaymentCombinedKey)?.movement.way;
  // An unknown key gives undefined here, so it is refused in the same way as a payment of another
  // kind.
  if (way?.kind !== 'abroad') {
    throw { statusCode: 404 };
  }
  return { ...way.transfer, ...changed, debitor: debitAccountCombinedKey };
};

export const validateFutureForeignPayment: MakeReply = () =>
  replyFromRequest((change: ValidateFutureForeignPaymentPayload) => check(applyChange(change)));

export const updateFutureForeignPayment: MakeReply = () =>
  replyFromRequest(({ acceptDuplicate, ...change }: UpdateFutureForeignPaymentPayload) => {
    const transfer = applyChange(change);
    check(transfer);
    const { futurePaymentCombinedKey, debitAccountCombinedKey = '', transferDate } = change;
    // The charge is negated because money that leaves the account is negative: a charge of 750 is
    // kept as -750. Without a transferDate the movement keeps its day.
    const operation = changeWhenSigned(signingBundleOperationStub(), () =>
      changeFutureMovement(futurePaymentCombinedKey, debitAccountCombinedKey, (movement) => ({
        ...movement,
        value: -getForeignCharge(transfer).value,
        date: transferDate ?? movement.date,
        way: { kind: 'abroad', transfer },
      })),
    );
    return { bundleOperationsToApprove: [operation], outboxCombinedKey: futurePaymentCombinedKey };
  });
