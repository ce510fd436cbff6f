import {
  exportFiNotificationsResponseStub,
  listFiNotificationsResponseStub,
} from '~/mocks/stubs/notifications/fiNotifications';
import {
  createSalaryTemplateResponseStub,
  listSalaryTemplatesResponseStub,
  updateSalaryTemplate,
} from '~/mocks/stubs/payroll/salaryTemplates';
import { listPaperflowEnrollmentsResponse } from '~/mocks/stubs/scanAndPay/viewerResponses';
import { emptyRecord } from '../computedReplies';
import type { MockRoute } from '../MockRoute';
import {
  editPaymentFile,
  getPaymentFileHistory,
  listPaymentFileAgreements,
  listPaymentFileProcesses,
  splitPaymentFile,
  startPaymentFileProcess,
} from '../paymentFileProcessReplies';
import { getPaymentFileDetails, listPaymentFiles, rejectPaymentFile } from '../paymentFileReplies';
import { each } from '../stubReplies';

export const paymentFilesRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_PAPERFLOW_ENROLLMENTS', each(() => listPaperflowEnrollmentsResponse)],
  ['POST', 'PAPERFLOW_VOUCHERS', emptyRecord],
  ['POST', 'REJECT_PAYMENTS_FILE_OPERATION', rejectPaymentFile],
  ['POST', 'LIST_PAYMENTS_FILES_OPERATIONS', listPaymentFiles],
  ['GET', 'PAYMENTS_FILE_PROCESS_DETAILS', getPaymentFileDetails],
  ['GET', 'GET_PAYMENTS_FILE_HISTORY', getPaymentFileHistory],
  ['POST', 'LIST_PAYMENTS_FILE_PROCESSES', listPaymentFileProcesses],
  ['POST', 'INITIALISES_PAYMENTS_FILE_PROCESS_FOR_USER_AGENT', startPaymentFileProcess],
  ['POST', 'LIST_PAYMENTS_FILES_AGREEMENTS', listPaymentFileAgreements],
  ['POST', 'EDIT_FILE', editPaymentFile],
  ['POST', 'SPLIT_FILE', splitPaymentFile],
  ['POST', 'EXPORT_FI_NOTIFICATIONS', each(() => exportFiNotificationsResponseStub)],
  ['PUT', 'SALARY_TEMPLATE', each(() => updateSalaryTemplate)],
  ['POST', 'CREATE_SALARY_TEMPLATE', each(() => createSalaryTemplateResponseStub)],
  ['POST', 'LIST_SALARY_TEMPLATES', each(() => listSalaryTemplatesResponseStub)],
  ['POST', 'LIST_FI_NOTIFICATIONS', each(() => listFiNotificationsResponseStub)],
];
