import type { QueryClient } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import accountDebitCreditEntitySaga from '~/api/dormant/requests/accountDebitCreditEntitySaga';
import accountFuturePostingsPerDayEntitySaga from '~/api/dormant/requests/accountFuturePostingsPerDayEntitySaga';
import bankDaysSaga from '~/api/dormant/requests/bankDaysSaga';
import bulkApproveDraftsEntitySaga from '~/api/dormant/requests/bulkApproveDraftsEntitySaga';
import customerPaymentLimitsSaga from '~/api/dormant/requests/customerPaymentLimitsSaga';
import eInvoiceSaga from '~/api/dormant/requests/eInvoiceSaga';
import foreignTransferSaga from '~/api/dormant/requests/foreignTransferSaga';
import futurePaymentEntitySaga from '~/api/dormant/requests/futurePaymentEntitySaga';
import giroPaymentSaga from '~/api/dormant/requests/giroPaymentSaga';
import outboxSaga from '~/api/dormant/requests/outboxSaga';
import paperflowEnrollmentsEntitySaga from '~/api/dormant/requests/paperflowEnrollmentsEntitySaga';
import paymentItemsSaga from '~/api/dormant/requests/paymentItemsSaga';
import paymentsfileSaga from '~/api/dormant/requests/paymentsfileSaga';
import scanAndPaySaga from '~/api/dormant/requests/scanAndPaySaga';
import signatureSaga from '~/api/dormant/requests/signatureSaga';
import signingCasesEntitySaga from '~/api/dormant/requests/signingCasesEntitySaga';
import signingLinkEntitySaga from '~/api/dormant/requests/signingLinkEntitySaga';
import transactionSaga from '~/api/dormant/requests/transactionSaga';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import accountEntitySaga from '~/api/requests/accounts/accountEntitySaga';
import consentSaga from '~/api/requests/aggregatedAccounts/consentSaga';
import tinkCredentialsSaga from '~/api/requests/aggregatedAccounts/tinkCredentialsSaga';
import currencySaga from '~/api/requests/currencies/currencySaga';
import communicationAttachmentEntitySaga from '~/api/requests/messages/communicationAttachmentEntitySaga';
import uploadPaperflowVoucherSaga from '~/api/requests/scanAndPay/uploadPaperflowVoucherSaga';
import notifyLoginSaga from '~/api/requests/users/notifyLoginSaga';
import type { Routine } from '~/app/routines/Routine';

/**
 * The request routines, in the order in which they start. Each answers request types of its own.
 *
 * Nothing asks for those in `src/api/dormant/`: payments and nearly everything else go through the hooks
 * in `src/api/queries/`.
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
    paymentItemsSaga,
    foreignTransferSaga,
    paperflowEnrollmentsEntitySaga,
    uploadPaperflowVoucherSaga,
    eInvoiceSaga,
    scanAndPaySaga,
    currencySaga,
    signingCasesEntitySaga,
    notifyLoginSaga,
    communicationAttachmentEntitySaga,
    bulkApproveDraftsEntitySaga,
    paymentsfileSaga,
    signingLinkEntitySaga,
    // Whatever the switch says: the bank's content can change it while the app runs.
    tinkCredentialsSaga,
  ];
  return routines.map((routine) => () => routine(context, enableTink));
};
