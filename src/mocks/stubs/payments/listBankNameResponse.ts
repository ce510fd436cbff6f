/*
 * Looks up the bank of a clearing number. The name depends on the number alone, while the address
 * and the other details come from the stub's default generator and are the same in each reply.
 */
import type {
  BankInformation,
  GetBankNamePayload,
  GetBankNameResponse,
} from '~/api/types/payments';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { BANK_NAME, CLEARING_NUMBER } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';
import { banks } from '~/mocks/stubs/tink/tinkProviders';

/**
 * Goes on from reply to reply, so that request ids differ.
 */
const fake = createFakerInstance();

const bankInformationStub = stub<BankInformation>((generator, overrides) => ({
  bankName: BANK_NAME,
  creditorNumber: String(generator.whole()),
  location: '',
  phoneNumber: generator.phoneNumber(),
  postalArea: generator.city(),
  postalCode: generator.postalCode(),
  streetAddress: generator.streetAddress(),
  ...overrides,
}));

/**
 * The demo bank has its own number. Others are spread by remainder: were there 10 banks, 1234
 * would give the one at index 4. Text that is no number finds no bank.
 */
const getBankName = (clearingNumber: string) =>
  clearingNumber === CLEARING_NUMBER ? BANK_NAME : banks[Number(clearingNumber) % banks.length];

type Request = { readonly getBankNameRequest: GetBankNamePayload };

/** The same number always belongs to the same bank. */
export const listBankNameResponse = ({ getBankNameRequest }: Request): GetBankNameResponse => ({
  getBankNameResponse: {
    responseHeader: { requestId: fake.uuid(), responseCode: 200 },
    bankInformation: bankInformationStub({
      bankName: getBankName(getBankNameRequest.clearingNumber),
    }),
  },
});
