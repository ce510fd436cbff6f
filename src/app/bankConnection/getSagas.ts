import type { QueryClient } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import accountDebitCreditEntitySaga from '~/api/requests/accounts/accountDebitCreditEntitySaga';
import accountEntitySaga from '~/api/requests/accounts/accountEntitySaga';
import accountFuturePostingsPerDayEntitySaga from '~/api/requests/accounts/accountFuturePostingsPerDayEntitySaga';
import customerPaymentLimitsSaga from '~/api/requests/accounts/customerPaymentLimitsSaga';
import consentSaga from '~/api/requests/aggregatedAccounts/consentSaga';
import tinkCredentialsSaga from '~/api/requests/aggregatedAccounts/tinkCredentialsSaga';
import currencySaga from '~/api/requests/currencies/currencySaga';
import communicationAttachmentEntitySaga from '~/api/requests/messages/communicationAttachmentEntitySaga';
import bulkApproveDraftsEntitySaga from '~/api/requests/outbox/bulkApproveDraftsEntitySaga';
import outboxSaga from '~/api/requests/outbox/outboxSaga';
import paymentsfileSaga from '~/api/requests/outbox/paymentsfileSaga';
import bankDaysSaga from '~/api/requests/payments/bankDaysSaga';
import eInvoiceSaga from '~/api/requests/payments/eInvoiceSaga';
import foreignTransferSaga from '~/api/requests/payments/foreignTransferSaga';
import futurePaymentEntitySaga from '~/api/requests/payments/futurePaymentEntitySaga';
import giroPaymentSaga from '~/api/requests/payments/giroPaymentSaga';
import paperflowEnrollmentsEntitySaga from '~/api/requests/scanAndPay/paperflowEnrollmentsEntitySaga';
import scanAndPaySaga from '~/api/requests/scanAndPay/scanAndPaySaga';
import uploadPaperflowVoucherSaga from '~/api/requests/scanAndPay/uploadPaperflowVoucherSaga';
import signatureSaga from '~/api/requests/signing/signatureSaga';
import signingLinkEntitySaga from '~/api/requests/signing/signingLinkEntitySaga';
import transactionSaga from '~/api/requests/transactions/transactionSaga';
import notifyLoginSaga from '~/api/requests/users/notifyLoginSaga';
import type { Routine } from '~/app/routines/Routine';

/**
 * The request routines, in the order in which they start. Each answers request types of its own.
 *
 * This isn't the way that screens take: payments and nearly everything else go through the hooks in
 * `src/api/queries/`. Only connections to other banks, currencies, attachments, scanned vouchers and the
 * notice of a login are asked for here.
 */
export const getSagas = (
  vyxApi: VyxApi,
  queryClient: QueryClient,
  enableTink: boolean,
): Routine[] => {
  const context: ApiSagaContext = { vyxApi, queryClient };
  const routines = [
    futurePaymentEntitySaga,
    bankDaysSaga,
    customerPaymentLimitsSaga,
    giroPaymentSaga,
    accountDebitCreditEntitySaga,
    accountFuturePostingsPerDayEntitySaga,
    accountEntitySaga,
    transactionSaga,
    consentSaga,
    signatureSaga,
    outboxSaga,
    foreignTransferSaga,
    paperflowEnrollmentsEntitySaga,
    uploadPaperflowVoucherSaga,
    eInvoiceSaga,
    scanAndPaySaga,
    currencySaga,
    notifyLoginSaga,
    communicationAttachmentEntitySaga,
    bulkApproveDraftsEntitySaga,
    paymentsfileSaga,
    signingLinkEntitySaga,
    ...(enableTink ? [tinkCredentialsSaga] : []),
  ];
  return routines.map((routine) => () => routine(context, enableTink));
};
