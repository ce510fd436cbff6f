/*
 * Shows agreements that still wait for a signature among the payment items, and gives the details
 * of one. Each proposal is first described like any other agreement and then overlaid with what
 * signing needs: permissions, a waiting status and a uri. The signature is tied to starting the
 * agreement. The pending key runs through it all, from the list item to its details and to the
 * start.
 */
import {
  PaymentAgreementPermission,
  PaymentAgreementStatus,
  PaymentItemSource,
  SigningOperationReceiptItemType,
} from '~/api/types/enums';
import type {
  PaymentAgreementItem,
  PaymentAgreementPart,
  PaymentItemDetails,
} from '~/api/types/paymentItems';
import { OutboxPaymentStatus } from '~/api/types/signing';
import { dateUtc } from '~/base/helpers/dates';
import { getAccount } from '~/mocks/customer/accounts';
import { getHolderName } from '~/mocks/customer/holders';
import {
  getPendingAgreements,
  type PendingAgreement,
  startPendingAgreement,
} from '~/mocks/customer/pendingAgreements';
import {
  createAgreementReceiptItem,
  describeAgreement,
  getCreditorNumber,
  getCustomerNumber,
} from './paymentAgreementReplies';
import { changeWhenSigned } from './signedChanges';

const { VIEW, APPROVE, DELETE } = PaymentAgreementPermission;
const { AUTOGIRO, AVTALEGIRO, BS, RECURRINGTRANSFER } = SigningOperationReceiptItemType;

const getToday = () => dateUtc().format('YYYY-MM-DD');

/**
 * Fills a proposal up to the shape that describeAgreement takes. The creation date is today's at
 * each call, so it moves with the calendar and is not stored.
 */
const toAgreement = ({ proposal }: PendingAgreement) => ({
  ...proposal,
  originalAmount: proposal.amount,
  createdDate: getToday(),
});

const toPart = (pending: PendingAgreement): PaymentAgreementPart => {
  const { key, agreementCombinedKey, proposal } = pending;
  const described = describeAgreement([key, toAgreement(pending)]);
  // Registers the start of the agreement and returns the fields to lay over its description. The
  // type goes into the receipt, so each branch below passes its own.
  const awaitSignature = (type: SigningOperationReceiptItemType) => {
    const change = {
      agreement: agreementCombinedKey,
      uri: `payment-agreements/${key}`,
      permissions: [VIEW, APPROVE, DELETE],
      status: OutboxPaymentStatus.WAITING_FOR_SIGNING,
    };
    const { accountCombinedKey, text } = proposal;
    // The uri that comes back replaces the one built from the key in the result.
    const { uri } = changeWhenSigned(
      change,
      () => startPendingAgreement(key),
      createAgreementReceiptItem(accountCombinedKey, text, type),
    );
    return { ...change, uri };
  };
  // The kind is told by the key that the description holds, and the answer keeps that key. A
  // description with none of the four gives an empty part.
  if ('avtaleGiro' in described) {
    return { avtaleGiro: { ...described.avtaleGiro, ...awaitSignature(AVTALEGIRO) } };
  }
  if ('autoGiro' in described) {
    return { autoGiro: { ...described.autoGiro, ...awaitSignature(AUTOGIRO) } };
  }
  if ('recurringTransfer' in described) {
    const { recurringTransfer } = described;
    return { recurringTransfer: { ...recurringTransfer, ...awaitSignature(RECURRINGTRANSFER) } };
  }
  // This kind has a status of its own, which must stand after the spread to replace the one from
  // awaitSignature.
  return 'bsAgreement' in described
    ? {
        bsAgreement: {
          ...described.bsAgreement,
          ...awaitSignature(BS),
          status: PaymentAgreementStatus.WAITING_FOR_1ST_SIGNING,
        },
      }
    : {};
};

/**
 * Both ids are the pending key, which is also what findPendingAgreementDetails looks for.
 */
export const listPendingAgreements = (agreements: readonly string[]): PaymentAgreementItem[] =>
  getPendingAgreements()
    .filter(({ agreementCombinedKey }) => agreements.includes(agreementCombinedKey))
    .map((pending) => ({
      id: pending.key,
      paymentItemCombinedKey: pending.key,
      itemSource: PaymentItemSource.PAYMENT_AGREEMENT,
      dateSortingKey: getToday(),
      paymentAgreementItem: toPart(pending),
    }));

/**
 * A key that is not pending gives undefined and not an error, so callers have to handle that case.
 */
export const findPendingAgreementDetails = (key: string): PaymentItemDetails | undefined => {
  const pending = getPendingAgreements().find((agreement) => agreement.key === key);
  if (!pending) {
    return undefined;
  }
  const agreement = toAgreement(pending);
  const { accountNumber, clearingNumber } = getAccount(agreement.accountCombinedKey);
  return {
    itemSource: PaymentItemSource.PAYMENT_AGREEMENT,
    item: {
      pbsCreditorName: agreement.text,
      debitorAccount: { accountNumber, clearingNumber },
      agreementOwnerName: getHolderName(pending.agreementCombinedKey),
      bsDebitorGroup: '00001',
      customerNo: getCustomerNumber(agreement),
      bsAgreementNumber: getCreditorNumber(agreement),
    },
  };
};
