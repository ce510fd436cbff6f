import type { TransactionLimit } from '~/api/types/accounts';
import type { SetTransactionLimitPayload } from '~/api/types/payments';
import type { UpdateUserInformationPayload } from '~/api/types/users';
import {
  getTransactionLimitResponseStub,
  setTransactionLimitResponseStub,
} from '~/mocks/stubs/accounts/accountChanges';
import { getUserInformationResponseStub } from '~/mocks/stubs/users/getUserInformationResponseStub';
import { updateUserInformationResponseStub } from '~/mocks/stubs/users/userReplies';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';

// What the customer has changed and signed.
let contactData: UpdateUserInformationPayload = {};
let limit: Pick<TransactionLimit, 'paymentLimit'> | undefined;

export const getUserInformation: MakeReply = (delay) =>
  replyFromRequest(() => ({ ...getUserInformationResponseStub(), ...contactData }), delay);

export const updateUserInformation: MakeReply = () =>
  replyFromRequest((changed: UpdateUserInformationPayload) =>
    changeWhenSigned(updateUserInformationResponseStub(), () => {
      contactData = changed;
    }),
  );

export const getTransactionLimit: MakeReply = () =>
  replyFromRequest(() => ({
    ...getTransactionLimitResponseStub(),
    ...limit,
  }));

export const setTransactionLimit: MakeReply = () =>
  replyFromRequest(({ limit: paymentLimit }: SetTransactionLimitPayload) =>
    changeWhenSigned(setTransactionLimitResponseStub(), () => {
      limit = { paymentLimit };
    }),
  );
