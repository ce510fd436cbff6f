import type { BankInformation, GetBankNameResponse } from '~/api/types/payments';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { stub } from '~/mocks/stubs/kit/stub';

const fake = createFakerInstance();

export const bankInformationStub = stub<BankInformation>((generator, overrides) => ({
  bankName: generator.companyName(),
  branchName: generator.companyName(),
  creditorNumber: String(generator.whole()),
  location: '',
  phoneNumber: generator.phoneNumber(),
  postalArea: generator.city(),
  postalCode: generator.postalCode(),
  streetAddress: generator.streetAddress(),
  ...overrides,
}));

export const listBankNameResponse = (): GetBankNameResponse => ({
  getBankNameResponse: {
    responseHeader: { requestId: fake.uuid(), responseCode: 200 },
    bankInformation: bankInformationStub(),
  },
});
