import {
  ConsentAccessByAgreement,
  ConsentDomain,
  ConsentType,
  type CreateConsentPayload,
  type TinkConsent,
} from '~/api/types/tink';
import { assertExists } from '~/base/assertExists';
import { PSD2SignupConsentMockDK } from '~/mocks/sceneRenderings/PSD2SignupConsentMock';
import { keep } from '../keep';
import { listConnections } from './connections';
import { findProvider } from './providers';

const PROVIDER_PATH = 'mock/serviceProviders/';
const DAY = 24 * 60 * 60 * 1000;

export const describeServiceProvider = (orgId: string) => {
  const { displayName, market } = assertExists(findProvider(orgId), 'Expected one of the banks');
  const self = `${PROVIDER_PATH}${orgId}`;
  return { id: orgId, self, orgId, orgName: displayName, country: market, issuer: 'tink' };
};

const createConsent = (
  orgId: string,
  fields: Partial<Omit<CreateConsentPayload, 'serviceProvider'>>,
): TinkConsent => ({
  consentStatus: ConsentType.VALID,
  consentText: String(PSD2SignupConsentMockDK.contextModel?.consentText),
  validUntil: new Date(Date.now() + 300 * DAY).toISOString(),
  lastActionDate: new Date(Date.now() - 60 * DAY).toISOString(),
  recurringIndicator: true,
  frequencyPerDay: 4,
  domain: ConsentDomain.BANKING,
  access: { byAgreement: ConsentAccessByAgreement.ALL },
  ...fields,
  id: `consent-${orgId}`,
  self: `mock/consent/consent-${orgId}`,
  serviceProvider: describeServiceProvider(orgId),
});

/** What the customer has allowed to be read at other banks, by the consents' ids. */
export const getBankConsents = keep(
  () =>
    new Map(
      listConnections().map(({ providerName }) => {
        const consent = createConsent(providerName, {});
        return [consent.id, consent];
      }),
    ),
);

export const giveBankConsent = ({ serviceProvider, ...fields }: CreateConsentPayload) => {
  const consent = createConsent(serviceProvider.self.slice(PROVIDER_PATH.length), fields);
  getBankConsents().set(consent.id, consent);
  return consent;
};
