import { acceptableMockNames } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

export const GooglePayCardBrandType = {
  MASTERCARD: 'MasterCard',
  VISA: 'Visa',
} as const;

/** What the phone's wallet needs to take up a card; the enciphered part is made up. */
export const enrollGooglePayResponse = stub((fake, overrides) => ({
  opc: 'RGVtbyBjYXJkOiB0aGlzIHRleHQgc3RhbmRzIGZvciBlbmNpcGhlcmVkIGRhdGEuLi4=',
  lastDigits: '8531',
  brand: GooglePayCardBrandType.MASTERCARD,
  name: 'Master card debit',
  userAddress: {
    name: fake.pick(acceptableMockNames),
    address1: fake.streetAddress(),
    city: fake.city(),
    administrativeArea: fake.state(),
    postalCode: fake.postalCode(),
    countryCode: fake.countryCode(),
    phoneNumber: fake.phoneNumber(),
  },
  ...overrides,
}));
