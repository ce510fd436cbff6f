import { SigningOperationReceiptItemType } from '~/api/types/enums';
import type {
  ListPaymentsFilesOperationsPayload,
  ListPaymentsFilesOperationsResponse,
  PaymentsFileProcessDetails,
} from '~/api/types/paymentsFiles';
import { OutboxPaymentStatus } from '~/api/types/signing';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { getPaymentFiles, removePaymentFile } from '~/mocks/customer/paymentFiles';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';
import { changeWhenSigned } from './signedChanges';

export const listPaymentFiles: MakeReply = () =>
  replyFromRequest(
    ({ agreements }: ListPaymentsFilesOperationsPayload): ListPaymentsFilesOperationsResponse => ({
      operations: getPaymentFiles()
        .filter(({ agreement }) => agreements.includes(agreement))
        .map(({ payments, ...file }) => {
          const { uri = file.uri } = changeWhenSigned(
            file,
            () => removePaymentFile(file.operationId),
            {
              isSuccess: true,
              type: SigningOperationReceiptItemType.PAYMENTFILE,
              executionResult: { ...file, status: OutboxPaymentStatus.COMPLETED },
            },
          );
          return { ...file, uri };
        }),
    }),
  );

export const getPaymentFileDetails: MakeReply = () =>
  replyFromRequest((_, request): PaymentsFileProcessDetails => {
    const id = readFromUrl(
      request,
      'PAYMENTS_FILE_PROCESS_DETAILS',
      '[PAYMENTS_FILE_PROCESS_IDENTIFIER]',
    );
    const file = getPaymentFiles().find(({ processIdentifier }) => processIdentifier === id);
    if (!file) {
      throw { statusCode: 404 };
    }
    return {
      fileIdentifier: id,
      accountSummaries: [],
      payments: file.payments,
      signing: { creator: { name: getDemoCustomer().fullName } },
    };
  });

export const rejectPaymentFile: MakeReply = () =>
  replyFromRequest((_, request) => {
    removePaymentFile(readFromUrl(request, 'REJECT_PAYMENTS_FILE_OPERATION', '[OPERATION_ID]'));
    return {};
  });
