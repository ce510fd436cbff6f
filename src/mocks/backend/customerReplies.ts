import type { TransactionLimit } from '~/api/types/accounts';
import type { SetTransactionLimitPayload } from '~/api/types/payments';
import type { SigningBundleOperation } from '~/api/types/signing';
import type { UpdateUserInformationPayload, UserInformation } from '~/api/types/users';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';
import { callStub, type MakeReply } from './stubReplies';

// What the customer has changed and signed.
let contactData: UpdateUserInformationPayload = {};
let limit: Pick<TransactionLimit, 'paymentLimit'> | undefined;

export const getUserInformation: MakeReply = (delay) =>
  replyFromRequest(
    () => ({ ...callStub<UserInformation>('getUserInformationResponseStub'), ...contactData }),
    delay,
  );

export const updateUserInformation: MakeReply = () =>
  replyFromRequest((changed: UpdateUserInformationPayload) =>
    changeWhenSigned(callStub<SigningBundleOperation>('updateUserInformationResponseStub'), () => {
      contactData = changed;
    }),
  );

export const getTransactionLimit: MakeReply = () =>
  replyFromRequest(() => ({
    ...callStub<TransactionLimit>('getTransactionLimitResponseStub'),
    ...limit,
  }));

export const setTransactionLimit: MakeReply = () =>
  replyFromRequest(({ limit: paymentLimit }: SetTransactionLimitPayload) =>
    changeWhenSigned(callStub<SigningBundleOperation>('setTransactionLimitResponseStub'), () => {
      limit = { paymentLimit };
    }),
  );
