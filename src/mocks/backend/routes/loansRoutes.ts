import type { MockRoute } from '../MockRoute';
import { unwritten } from '../stubReplies';

export const loansRoutes: readonly MockRoute[] = [
  ['GET', 'CALCULATE_PAYMENT_PLAN', unwritten('calculatePaymentPlanResponseStub')],
  [
    'POST',
    'SEND_MORTGAGE_LOAN_CALCULATIONS',
    unwritten('sendMortgageLoanCalculationsResponseStub'),
  ],
  ['POST', 'LIST_LOAN_PRODUCTS', unwritten('listLoanProductsResponseStub')],
  ['POST', 'RECALCULATE_MORTGAGE_LOAN', unwritten('recalculateMortgageLoanResponseStub')],
  ['POST', 'CALCULATE_MORTGAGE_LOAN', unwritten('calculateMortgageLoanResponseStub')],
  ['POST', 'GET_REPEATING_LOAN_DETAILS', unwritten('getRepeatingLoanDetailsResponseStub')],
  ['GET', 'GET_CORE_LOAN_PAYMENT_PLAN', unwritten('getCoreLoanPaymentPlanResponseStub')],
  ['GET', 'GET_LOAN_ACCOUNT_DETAILS', unwritten('getLoanAccountDetailsResponseStub')],
  ['POST', 'LIST_MORTGAGE_LOANS', unwritten('listMortgageLoansResponseStub')],
  ['POST', 'LIST_DLR_LOANS', unwritten('listDlrLoansResponseStub')],
  ['POST', 'LIST_SBAB_LOANS', unwritten('listSbabLoansResponseStub')],
  ['POST', 'LIST_BRF_LOANS', unwritten('listBRFLoansResponseStub')],
  ['GET', 'GET_BRF_LOAN_DETAILS', unwritten('getBRFLoanDetailsResponseStub')],
  ['GET', 'GET_BRF_LOAN_INSTALLMENTS', unwritten('getBRFLoanInstallmentsResponseStub')],
  ['GET', 'GET_MORTGAGE_LOAN_DETAILS', unwritten('getMortgageLoanDetailsResponseStub')],
  ['GET', 'GET_SBAB_LOAN_DETAILS', unwritten('getSbabLoanDetailsResponseStub')],
];
