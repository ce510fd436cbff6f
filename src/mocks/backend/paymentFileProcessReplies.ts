import type {
  BatchPayment,
  EditPaymentsFileResponse,
  PaymentsFileAgreement,
  PaymentsFileProcess,
  SplitPaymentsFileResponse,
} from '~/api/types/paymentsFiles';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { getHolderName } from '~/mocks/customer/holders';
import {
  type DemoPaymentFile,
  findPaymentFile,
  getPaymentFiles,
} from '~/mocks/customer/paymentFiles';
import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { toFileOperation } from './paymentFileReplies';
import { readFromUrl } from './readFromUrl';

const FORMAT = 'ISO20022';

/** In bytes: about a kilobyte goes to each payment. */
const getSize = ({ noOfPayments = 0 }: DemoPaymentFile) => 1024 * noOfPayments;

const getName = ({ fileName = '' }: DemoPaymentFile) => fileName;

type SearchRequest = { readonly agreementCombinedKeys?: readonly string[] };

/** What the companies have handed in, and still waits for a signature. */
export const listPaymentFileProcesses: MakeReply = () =>
  replyFromRequest(({ agreementCombinedKeys }: SearchRequest) => ({
    processes: getPaymentFiles()
      .filter(({ agreement }) => agreementCombinedKeys?.includes(agreement) ?? true)
      .map(
        (file): PaymentsFileProcess => ({
          identifier: file.processIdentifier,
          agreementCombinedKey: file.agreement,
          name: getName(file),
          format: FORMAT,
          createdAt: file.createdTimestamp,
          size: getSize(file),
          detailsAvailable: true,
          hasValidationErrors: false,
        }),
      ),
  }));

export const getPaymentFileHistory: MakeReply = () =>
  replyFromRequest((_, request): BatchPayment => {
    const id = readFromUrl(
      request,
      'GET_PAYMENTS_FILE_HISTORY',
      '[PAYMENTS_FILE_PROCESS_IDENTIFIER]',
    );
    const file = findPaymentFile(id);
    return {
      id,
      agreementCombinedKey: file.agreement,
      fileFormat: FORMAT,
      fileName: getName(file),
      fileSize: getSize(file),
      fileId: file.operationId,
      events: [
        {
          id: `${id}-signing`,
          typeName: 'SigningOrdinalPendingEvent',
          createdUtc: file.createdTimestamp,
          completedUtc: file.createdTimestamp,
          state: { ordinal: 'Primary', firstApproverUserName: getDemoCustomer().fullName },
        },
      ],
    };
  });

let lastProcess = 0;

export const startPaymentFileProcess: MakeReply = () =>
  replyFromRequest(() => {
    lastProcess += 1;
    return {
      paymentEngineIdentifier: `engine-${lastProcess}`,
      paymentFileProcessIdentifier: `process-${lastProcess}`,
    };
  });

/** Companies pay with files. */
export const listPaymentFileAgreements: MakeReply = () =>
  replyFromRequest(() =>
    [MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A, MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B].map(
      (agreementCombinedKey): PaymentsFileAgreement => ({
        agreementCombinedKey,
        ownerName: getHolderName(agreementCombinedKey),
      }),
    ),
  );

const getOperation = (request: MockRequest, key: 'EDIT_FILE' | 'SPLIT_FILE') => {
  const paymentsFileProcessId = readFromUrl(request, key, '[PAYMENT_FILE_PROCESS_ID]');
  const { agreement, uri, permissions, status } = toFileOperation(
    findPaymentFile(paymentsFileProcessId),
  );
  return { paymentsFileProcessId, operation: { agreement, uri, permissions, status } };
};

export const editPaymentFile: MakeReply = () =>
  replyFromRequest((_, request): EditPaymentsFileResponse => {
    const { paymentsFileProcessId, operation } = getOperation(request, 'EDIT_FILE');
    return { paymentsFileProcessId, ...operation };
  });

/** Both parts wait for the same signature. */
export const splitPaymentFile: MakeReply = () =>
  replyFromRequest((_, request): SplitPaymentsFileResponse => {
    const { paymentsFileProcessId, operation } = getOperation(request, 'SPLIT_FILE');
    const part = { paymentsFileProcessId, paymentsFileOperation: operation };
    return { primaryPaymentsFileProcess: part, secondaryPaymentsFileProcess: part };
  });
