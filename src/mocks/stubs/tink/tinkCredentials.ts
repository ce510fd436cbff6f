/*
 * Makes the customer's connections to other banks and owns the ids that tie accounts to them. The
 * ids are drawn once when the module loads, so the account list and the credential list refer to
 * the same connections for as long as the app runs.
 */
import {
  type ListTinkCredentialsResponse,
  type TinkCredential,
  TinkCredentialStatus,
  TinkCredentialType,
  type TinkProvider,
} from '~/api/types/tink';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { END_OF_2017 } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * In milliseconds. The listed connections were updated one to four hours before the call: index 2
 * goes back 3 × 3,600,000 = 10,800,000.
 */
const HOUR = 3_600_000;

/**
 * Draws the ids first and then goes on into the listed credentials.
 */
const generator = createFakerInstance();

export const credentialIds: readonly string[] = Array.from({ length: 100 }, () => generator.uuid());

export const tinkCredentialStub = stub<TinkCredential>((fake, overrides) => {
  const fields = { username: fake.word() };
  const id = fake.uuid();
  const providerName = fake.companyName();
  // Serves as both statusUpdated and updated. The list overrides only the second.
  const updated = fake.past(1, END_OF_2017).getTime();
  return {
    fields,
    id,
    providerName,
    status: TinkCredentialStatus.UPDATED,
    statusPayload: 'Analyzed 1,200 out of 1,200 transactions.',
    statusUpdated: updated,
    type: TinkCredentialType.MOBILE_BANKID,
    updated,
    userId: fake.uuid(),
    ...overrides,
  };
});

/** The customer's connections to the first four of the providers. */
export const listTinkCredentialsResponseStub = (
  providers: readonly TinkProvider[],
): ListTinkCredentialsResponse => ({
  credentials: providers.slice(0, 4).map(({ name }, index) =>
    tinkCredentialStub(
      {
        id: credentialIds[index],
        providerName: name,
        updated: Date.now() - (index + 1) * HOUR,
      },
      generator,
    ),
  ),
});
