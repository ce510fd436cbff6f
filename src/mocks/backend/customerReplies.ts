import type { TransactionLimit } from '~/api/types/accounts';
import type { SetTransactionLimitPayload } from '~/api/types/payments';
import type {
  GetUserActivityResponse,
  UpdateUserInformationPayload,
  UserInformation,
} from '~/api/types/users';
import { dateUtc } from '~/base/helpers/dates';
import { getContactData } from '~/mocks/customer/contactData';
import { getDemoCustomer } from '~/mocks/customer/getDemoCustomer';
import { keep } from '~/mocks/customer/keep';
import { setTransactionLimitResponseStub } from '~/mocks/stubs/accounts/accountChanges';
import { getUserInformationResponseStub } from '~/mocks/stubs/users/getUserInformationResponseStub';
import { updateUserInformationResponseStub } from '~/mocks/stubs/users/userReplies';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { changeWhenSigned } from './signedChanges';

export const getUserInformation: MakeReply = (delay) =>
  replyFromRequest((): UserInformation => {
    const { fullName, addressLines, mobileNumber } = getDemoCustomer();
    return {
      ...getUserInformationResponseStub(),
      ...getContactData(),
      fullName,
      privateAddress: { addressLines, countryCode: mobileNumber.countryCode },
    };
  }, delay);

/** Yesterday. */
export const getUserActivity: MakeReply = () =>
  replyFromRequest(
    (): GetUserActivityResponse => ({
      loginTimestamp: dateUtc().subtract(1, 'day').toISOString(),
    }),
  );

export const updateUserInformation: MakeReply = () =>
  replyFromRequest((changed: UpdateUserInformationPayload) =>
    changeWhenSigned(updateUserInformationResponseStub(), () => {
      Object.assign(getContactData(), changed);
    }),
  );

const getLimit = keep(() => ({ paymentLimit: 25_000 }));

/** The largest amount that can be paid to others at once. */
export const getPaymentLimit = () => getLimit().paymentLimit;

export const getTransactionLimit: MakeReply = () =>
  replyFromRequest(
    (): TransactionLimit => ({ ...getLimit(), currencyCode: getDemoCustomer().currency }),
  );

export const setTransactionLimit: MakeReply = () =>
  replyFromRequest(({ limit }: SetTransactionLimitPayload) =>
    changeWhenSigned(setTransactionLimitResponseStub(), () => {
      getLimit().paymentLimit = limit;
    }),
  );
