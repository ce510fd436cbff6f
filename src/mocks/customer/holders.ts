import {
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A,
  MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B,
  MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B,
} from '~/mocks/stubs/agreements/mockAgreements';
import { getDemoCustomer } from './getDemoCustomer';

/** Whose accounts an agreement is about: the customer's own, or of those for whom they act. */
export const getHolderName = (agreementCombinedKey: string): string => {
  const { fullName, partnerName, companyNames } = getDemoCustomer();
  switch (agreementCombinedKey) {
    case MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_B:
      return partnerName;
    case MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_A:
      return companyNames[0];
    case MOCK_AGREEMENT_COMBINED_KEY_BUSINESS_B:
      return companyNames[1];
    default:
      return fullName;
  }
};
