import { convertCurrencyResponseStub } from '~/mocks/stubs/currencies/convertCurrencyResponseStub';
import { listCurrenciesResponseStub } from '~/mocks/stubs/currencies/listCurrenciesResponseStub';
import { getCustomerPaymentLimitsResponse } from '~/mocks/stubs/customerPreferences/getCustomerPaymentLimitsResponse';
import { listForeignTransferDaysResponse } from '~/mocks/stubs/foreignTransfers/listForeignTransferDaysResponse';
import { listBankDaysResponse } from '~/mocks/stubs/payments/bankDays';
import { listBankNameResponse } from '~/mocks/stubs/payments/listBankNameResponse';
import { validateAccountNumber, validateNorwegianAccountNumber } from '../computedReplies';
import { getGiroCreditor } from '../creditorReplies';
import { getTransactionLimit, setTransactionLimit } from '../customerReplies';
import {
  createForeignTransfer,
  updateFutureForeignPayment,
  validateForeignTransfer,
  validateFutureForeignPayment,
} from '../foreignTransferReplies';
import type { MockRoute } from '../MockRoute';
import { createGiroPayment, createMoneyTransfer } from '../paymentReplies';
import { each, fixed, status } from '../stubReplies';

export const paymentsRoutes: readonly MockRoute[] = [
  ['POST', 'GET_CUSTOMER_PAYMENT_LIMITS', fixed(() => getCustomerPaymentLimitsResponse)],
  ['POST', 'UPDATE_CUSTOMER_PAYMENT_LIMITS', status(200)],
  ['POST', 'LIST_BANK_DAYS', each(() => listBankDaysResponse)],
  ['POST', 'GET_BANK_NAME', each(() => listBankNameResponse)],
  ['POST', 'CREATE_MONEY_TRANSFER', createMoneyTransfer],
  ['POST', 'VALIDATE_NORWEGIAN_ACCOUNT_NUMBER', validateNorwegianAccountNumber],
  ['POST', 'CREATE_GIRO_PAYMENT', createGiroPayment],
  ['POST', 'CREATE_FOREIGN_TRANSFER', createForeignTransfer],
  ['GET', 'LIST_FOREIGN_TRANSFER_DAYS', each(() => listForeignTransferDaysResponse)],
  ['GET', 'LIST_CURRENCIES', each(() => () => listCurrenciesResponseStub())],
  ['POST', 'VALIDATE_FOREIGN_TRANSFER', validateForeignTransfer],
  ['PATCH', 'VALIDATE_FUTURE_FOREIGN_PAYMENT', validateFutureForeignPayment],
  ['PATCH', 'UPDATE_FUTURE_FOREIGN_PAYMENT', updateFutureForeignPayment],
  ['GET', 'GET_GIRO_CREDITOR_DENMARK_DETAILS', getGiroCreditor],
  ['GET', 'GET_GIRO_CREDITOR_SWEDEN_DETAILS', getGiroCreditor],
  ['POST', 'SET_TRANSACTION_LIMIT', setTransactionLimit],
  ['GET', 'GET_TRANSACTION_LIMIT', getTransactionLimit],
  ['POST', 'VALIDATE_ACCOUNT_NUMBER', validateAccountNumber],
  ['POST', 'CONVERT_CURRENCY', each(() => convertCurrencyResponseStub)],
];
