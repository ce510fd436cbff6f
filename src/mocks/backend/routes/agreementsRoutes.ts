import type { MockRoute } from '../MockRoute';
import { unwritten } from '../stubReplies';

export const agreementsRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_PAYMENT_AGREEMENTS', unwritten('listPaymentAgreementsResponse')],
  ['POST', 'CREATE_BS_AGREEMENT', unwritten('createBsAgreementResponse')],
  ['POST', 'GET_REPEATING_PENSION_DETAILS', unwritten('getRepeatingPensionDetailsResponseStub')],
  [
    'POST',
    'MOVE_FOREIGN_AVTALE_GIRO_AGREEMENTS',
    unwritten('moveForeignAvtaleGiroAgreementsResponseStub'),
  ],
  [
    'POST',
    'GRANT_ACCESS_TO_FOREIGN_AVTALE_GIRO',
    unwritten('grantAccessToForeignAvtaleGiroResponseStub'),
  ],
  ['POST', 'LIST_FOREIGN_AVTALE_GIRO', unwritten('listAvtaleGiroForeignResponseStub')],
  ['PUT', 'UPDATE_RECURRING_AGREEMENT', unwritten('updateRecurringTransferResponseStub')],
  ['PUT', 'UPDATE_AUTO_GIRO_AGREEMENT', unwritten('updateAutogiroAgreementResponseStub')],
  ['PUT', 'UPDATE_AVTALE_GIRO_AGREEMENT', unwritten('updateAvtalegiroAgreementResponseStub')],
  ['PUT', 'UPDATE_BS_AGREEMENT', unwritten('updateBsAgreementResponseStub')],
  ['PUT', 'UPDATE_FEE_ACCOUNT', unwritten('updateFeeAccountResponseStub')],
  [
    'POST',
    'CREATE_AVTALE_GIRO_AGREEMENT',
    unwritten('createAvtalegiroPaymentAgreementResponseStub'),
  ],
  ['POST', 'CREATE_AUTO_GIRO_AGREEMENT', unwritten('createAutogiroAgreementResponseStub')],
  ['GET', 'GET_AUTOGIRO_CREDITOR_DETAILS', unwritten('getAutogiroCreditorDetailsResponseStub')],
  ['GET', 'LIST_AUTOGIRO_CREDITORS', unwritten('listAutogiroCreditorsResponseStub')],
  ['GET', 'LIST_AUTOGIRO_SECTORS', unwritten('listAutogiroSectorsResponseStub')],
  ['GET', 'GET_PAYMENT_AGREEMENTS_DETAILS', unwritten('getPaymentAgreementsDetailsResponseStub')],
  ['GET', 'GET_RECURRING_TRANSFER_DETAILS', unwritten('getRecurringTransferDetailsResponseStub')],
  ['POST', 'CREATE_RECURRING_AGREEMENT', unwritten('createRecurringTransferResponseStub')],
  ['DELETE', 'DELETE_AUTO_GIRO_AGREEMENT', unwritten('deletePaymentAgreementResponseStub')],
  ['DELETE', 'DELETE_AVTALE_GIRO_AGREEMENT', unwritten('deletePaymentAgreementResponseStub')],
  ['DELETE', 'DELETE_RECURRING_AGREEMENT', unwritten('deletePaymentAgreementResponseStub')],
  ['DELETE', 'DELETE_BS_AGREEMENT', unwritten('deletePaymentAgreementResponseStub')],
];
