import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import type {
  ValidateAccountNumberPayload,
  ValidateAccountNumberResponse,
} from '~/api/types/accounts';
import { CreateAccountProcessStatus } from '~/api/types/enums';
import type {
  ValidateNorwegianAccountNumberPayload,
  ValidateNorwegianAccountNumberResponse,
} from '~/api/types/giro';
import { findCreditor } from '~/mocks/customer/receivers';
import {
  createAccountProcessStatusResponseStub,
  validateAccountNumberResponseStub,
} from '~/mocks/stubs/accounts/accountChanges';
import type { MakeReply } from './MockRoute';
import { replyFromRequest, replyWith, replyWithError } from './mockReplies';
import { findCollectorName } from './paymentAgreementReplies';

export const emptyRecord: MakeReply = () => replyWith({});

type NorwegianAccountNumberRequest = {
  readonly validateNorwegianAccountNumberRequest: ValidateNorwegianAccountNumberPayload;
};

const UNKNOWN_ACCOUNT_NUMBER = '99999999999';

/** Creditors take a KID, and some insist on it; all others are paid with a message. */
export const validateAccountNumber: MakeReply = () =>
  replyFromRequest(
    ({ accountNumber }: ValidateAccountNumberPayload): ValidateAccountNumberResponse => {
      const creditor = findCreditor(accountNumber);
      return creditor
        ? {
            ...validateAccountNumberResponseStub(),
            name: creditor.name,
            isKidRequired: creditor.giroPayment?.giroData.kid !== undefined,
          }
        : { isValid: accountNumber !== UNKNOWN_ACCOUNT_NUMBER };
    },
  );

/** One number is unknown to the bank, and one needs a KID. */
export const validateNorwegianAccountNumber: MakeReply = () =>
  replyFromRequest(
    ({
      validateNorwegianAccountNumberRequest: request,
    }: NorwegianAccountNumberRequest): ValidateNorwegianAccountNumberResponse => {
      if (request.accountNumber === UNKNOWN_ACCOUNT_NUMBER) {
        throw { title: 'TIASC002: Account number not found.' };
      }
      return {
        validateNorwegianAccountNumberResponse: {
          responseHeader: { requestId: '1', responseCode: 200 },
          accountNumberInformation: {
            name: findCollectorName(request.accountNumber),
            isKidRequired: request.accountNumber === '11111111111',
          },
        },
      };
    },
  );

export const refuseAccountUpdate: MakeReply = () =>
  replyWithError({ errorCode: VyxApiErrorCode.ACCOUNT_NOT_FOUND_KSBU402E });

/** Opening an account takes a moment: the app waits for the second status. */
export const getAccountProcessStatus: MakeReply = () => {
  let requests = 0;
  return replyFromRequest(() => {
    const reply = createAccountProcessStatusResponseStub();
    requests += 1;
    return requests % 2 === 1
      ? reply
      : { ...reply, status: CreateAccountProcessStatus.WAITING_SUBPROCESS };
  });
};

const signingPage = `<button onclick="parent.document.dispatchEvent(new Event('SpSigningComplete'))">Sign</button>`;

export const showSigningPage: MakeReply = () => replyWith(signingPage);
