/*
 * Answers the mock backend's requests about payment files: listing them by agreement, showing the
 * payments of one, and rejecting one. All of this works on the demo customer's list of files, and
 * both signing and rejecting take a file out through the same removal. The two replies about a
 * single file find it by the identifier in the request's path, not in the body.
 */
import { SigningOperationReceiptItemType } from '~/api/types/enums';
import type {
  ListPaymentsFilesOperationsPayload,
  ListPaymentsFilesOperationsResponse,
  PaymentsFileOperation,
  PaymentsFileProcessDetails,
} from '~/api/types/paymentsFiles';
import { OutboxPaymentStatus } from '~/api/types/signing';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import {
  type DemoPaymentFile,
  findPaymentFile,
  getPaymentFiles,
  removePaymentFile,
} from '~/mocks/customer/paymentFiles';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

/** Signing it pays what the file holds. */
export const toFileOperation = ({
  payments: _,
  ...file
}: DemoPaymentFile): PaymentsFileOperation => {
  // The removal is handed over as a callback and not run here, so merely listing a file leaves it
  // in place. The file's own uri is kept when the result carries none.
  const { uri = file.uri } = changeWhenSigned(file, () => removePaymentFile(file.operationId), {
    isSuccess: true,
    type: SigningOperationReceiptItemType.PAYMENTFILE,
    executionResult: { ...file, status: OutboxPaymentStatus.COMPLETED },
  });
  return { ...file, uri };
};

/**
 * A file whose agreement the request does not name is left out, so an empty list of agreements
 * gives no operations.
 */
export const listPaymentFiles: MakeReply = () =>
  replyFromRequest(
    ({ agreements }: ListPaymentsFilesOperationsPayload): ListPaymentsFilesOperationsResponse => ({
      operations: getPaymentFiles()
        .filter(({ agreement }) => agreements.includes(agreement))
        .map(toFileOperation),
    }),
  );

export const getPaymentFileDetails: MakeReply = () =>
  replyFromRequest((_, request): PaymentsFileProcessDetails => {
    const id = readFromUrl(
      request,
      'PAYMENTS_FILE_PROCESS_DETAILS',
      '[PAYMENTS_FILE_PROCESS_IDENTIFIER]',
    );
    return {
      fileIdentifier: id,
      accountSummaries: [],
      payments: findPaymentFile(id).payments,
      signing: { creator: { name: getDemoCustomer().fullName } },
    };
  });

export const rejectPaymentFile: MakeReply = () =>
  replyFromRequest((_, request) => {
    removePaymentFile(readFromUrl(request, 'REJECT_PAYMENTS_FILE_OPERATION', '[OPERATION_ID]'));
    return {};
  });
