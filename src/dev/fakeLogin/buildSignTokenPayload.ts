import { assertExists } from '~/base/assertExists';
import { fakeLoginClientId } from '~/dev/environments/instanceSettings';
import { type ExampleCustomer, exampleCustomers } from './exampleCustomers';

export const FakeLoginSubt = {
  PRIVATE: 'private',
  COEMP: 'coemp',
  BANKEMP: 'bankemp',
  INTSYS: 'intsys',
  '3PARTSYS': '3partsys',
  TPP: 'tpp',
  POTIDNAT: 'potidnat',
  POTNONID: 'potnonid',
} as const;
export type FakeLoginSubt = (typeof FakeLoginSubt)[keyof typeof FakeLoginSubt];

const ISSUER = 'https://identity.test-stage.example';
const AUDIENCE = 'https://token.test-stage.example';
const CLAIM_NAMESPACE = 'urn:tarn:claims:';
const DEFAULT_SSN = '0000000099';
const LIFETIME_SECONDS = 604800;

const nowInSeconds = () => Math.floor(Date.now() / 1000);

/**
 * Claims of an access token for an example customer. The access provider's test stage signs them;
 * the app itself signs nothing.
 */
export const buildSignTokenPayload = (
  customer: Omit<ExampleCustomer, 'label' | 'ssn'> & { ssn?: string } = assertExists(
    exampleCustomers[0],
  ),
) => ({
  iss: ISSUER,
  aud: AUDIENCE,
  sub: customer.sub,
  exp: nowInSeconds() + LIFETIME_SECONDS,
  nbf: nowInSeconds(),
  iat: nowInSeconds(),
  jti: '3D7A9C52-0E64-4B1F-8A35-C96E1F20B7D4',
  acr: 4,
  amr: 'NemIdBank',
  sid: 'b58e02c7-41d9-4f6a-9c13-7ea0d45f8b26',
  subt: FakeLoginSubt.PRIVATE,
  type: 'access',
  scpe: 'tarn',
  [`${CLAIM_NAMESPACE}orgid`]: customer.orgId,
  [`${CLAIM_NAMESPACE}cnty`]: customer.country,
  [`${CLAIM_NAMESPACE}ssn`]: customer.ssn || DEFAULT_SSN,
  [`${CLAIM_NAMESPACE}chnl`]: 'intn',
  [`${CLAIM_NAMESPACE}ssnt`]: 'prif',
  [`${CLAIM_NAMESPACE}orgidt`]: 'idor',
  client_id: fakeLoginClientId,
});

export type SignTokenPayload = ReturnType<typeof buildSignTokenPayload>;
