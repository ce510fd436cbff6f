/*
 * Gives the signed-in user's information with fixed values, so that screens and tests see the same
 * person every time.
 */
import { Country } from '~/api/types/Country';
import type { UserInformation } from '~/api/types/users';
import {
  MOCK_USER_ID,
  MOCK_USER_INFORMATION_FULL_NAME,
} from '~/mocks/stubs/agreements/mockAgreements';

/**
 * The identifier and full name come from the mock agreements, which keeps this user the same one
 * there.
 */
export const getUserInformationResponseStub = (): UserInformation => ({
  publicIdentifier: MOCK_USER_ID,
  anonymisedId: '90042',
  customerNumber: '4200000042',
  customerUniqueKey: '300000000000042',
  fullName: MOCK_USER_INFORMATION_FULL_NAME,
  email: 'karen.birkedal@example.com',
  mobileNumber: { number: '20123456', countryCode: Country.DK, countryPrefix: '45' },
  privateAddress: {
    addressLines: ['Lærkevej 42', '8600 Silkeborg'],
    countryCode: Country.DK,
  },
  askUserToConfirm: true,
});
