import type { ValidateNorwegianAccountNumberResponse } from '~/api/types/giro';
import { acceptableMockNames } from '~/mocks/stubs/kit/sampleValues';

export const validateNorwegianAccountNumberResponse =
  (): ValidateNorwegianAccountNumberResponse => ({
    validateNorwegianAccountNumberResponse: {
      responseHeader: { requestId: '1', responseCode: 200 },
      accountNumberInformation: { name: acceptableMockNames[0], isKidRequired: false },
    },
  });
