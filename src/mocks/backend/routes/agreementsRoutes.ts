import {
  getAutogiroCreditorDetails,
  listAutogiroCreditors,
  listAutogiroSectors,
} from '../autogiroCreditorReplies';
import {
  grantAccessToForeignAvtaleGiro,
  listForeignAvtaleGiro,
  moveForeignAvtaleGiro,
} from '../foreignAvtaleGiroReplies';
import type { MockRoute } from '../MockRoute';
import {
  createAutogiroAgreement,
  createAvtalegiroAgreement,
  createBsAgreement,
  createRecurringTransfer,
  deletePaymentAgreement,
  getPaymentAgreementsDetails,
  getRecurringTransferDetails,
  getRepeatingPensionDetails,
  listPaymentAgreements,
  updateAutogiroAgreement,
  updateAvtalegiroAgreement,
  updateBsAgreement,
  updateRecurringTransfer,
} from '../paymentAgreementReplies';

export const agreementsRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_PAYMENT_AGREEMENTS', listPaymentAgreements],
  ['POST', 'CREATE_BS_AGREEMENT', createBsAgreement],
  ['POST', 'GET_REPEATING_PENSION_DETAILS', getRepeatingPensionDetails],
  ['POST', 'MOVE_FOREIGN_AVTALE_GIRO_AGREEMENTS', moveForeignAvtaleGiro],
  ['POST', 'GRANT_ACCESS_TO_FOREIGN_AVTALE_GIRO', grantAccessToForeignAvtaleGiro],
  ['POST', 'LIST_FOREIGN_AVTALE_GIRO', listForeignAvtaleGiro],
  ['PUT', 'UPDATE_RECURRING_AGREEMENT', updateRecurringTransfer],
  ['PUT', 'UPDATE_AUTO_GIRO_AGREEMENT', updateAutogiroAgreement],
  ['PUT', 'UPDATE_AVTALE_GIRO_AGREEMENT', updateAvtalegiroAgreement],
  ['PUT', 'UPDATE_BS_AGREEMENT', updateBsAgreement],
  ['POST', 'CREATE_AVTALE_GIRO_AGREEMENT', createAvtalegiroAgreement],
  ['POST', 'CREATE_AUTO_GIRO_AGREEMENT', createAutogiroAgreement],
  ['GET', 'GET_AUTOGIRO_CREDITOR_DETAILS', getAutogiroCreditorDetails],
  ['GET', 'LIST_AUTOGIRO_CREDITORS', listAutogiroCreditors],
  ['GET', 'LIST_AUTOGIRO_SECTORS', listAutogiroSectors],
  ['GET', 'GET_PAYMENT_AGREEMENTS_DETAILS', getPaymentAgreementsDetails],
  ['GET', 'GET_RECURRING_TRANSFER_DETAILS', getRecurringTransferDetails],
  ['POST', 'CREATE_RECURRING_AGREEMENT', createRecurringTransfer],
  ['DELETE', 'DELETE_AUTO_GIRO_AGREEMENT', deletePaymentAgreement],
  ['DELETE', 'DELETE_AVTALE_GIRO_AGREEMENT', deletePaymentAgreement],
  ['DELETE', 'DELETE_RECURRING_AGREEMENT', deletePaymentAgreement],
  ['DELETE', 'DELETE_BS_AGREEMENT', deletePaymentAgreement],
];
