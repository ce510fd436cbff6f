/*
 * Builds the consent by which a customer lets the app read accounts at another bank, in its first
 * state, RECEIVED. Only the id is drawn; the dates and the provider are fixed.
 */
import {
  ConsentAccessByAgreement,
  ConsentDomain,
  ConsentType,
  type TinkConsent,
  TinkMarket,
} from '~/api/types/tink';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * Both self links start with this, so the consent and its service provider stay under the same
 * service.
 */
const consentService = 'https://consents.invalid:443/api/tpp/cnsn/v1';

/**
 * Overriding access or serviceProvider replaces the whole object, so give all its fields.
 */
export const consentStub = stub<TinkConsent>((fake, overrides) => ({
  self: `${consentService}/consents/someId`,
  consentStatus: ConsentType.RECEIVED,
  validUntil: '2019-08-01T00:00:00+00:00',
  lastActionDate: '2019-05-21T00:00:00+00:00',
  recurringIndicator: false,
  id: fake.uuid(),
  frequencyPerDay: 1,
  domain: ConsentDomain.BANKING,
  access: { byAgreement: ConsentAccessByAgreement.ALL },
  serviceProvider: {
    country: TinkMarket.DK,
    issuer: 'tink',
    orgId: 'dk-otherbank-password',
    orgName: 'Other Bank',
    id: '5d3c9f64-0d1a-4f0e-9c39-6f2f6a1d42aa',
    self: `${consentService}/serviceProviders/someId`,
  },
  consentText: 'May the app show your accounts at this bank?',
  ...overrides,
}));
