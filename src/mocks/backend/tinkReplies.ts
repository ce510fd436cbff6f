import {
  type ConsentServiceProvider,
  type CreateConsentPayload,
  type TinkCredential,
  TinkCredentialStatus,
  type TinkCredentialsPayload,
  TinkMarket,
} from '~/api/types/tink';
import { consentStub } from '~/mocks/stubs/tink/consentStub';
import {
  listTinkCredentialsResponseStub,
  tinkCredentialStub,
} from '~/mocks/stubs/tink/tinkCredentials';
import { listTinkProvidersResponseStub } from '~/mocks/stubs/tink/tinkProviders';
import type { MakeReply } from './MockRoute';
import { replyFromRequest, replyWith } from './mockReplies';

const CONSENT_PATH = 'mock/consent';

/** Of the bank that the customer has connected last; outlives a logout. */
let currentCredential: TinkCredential = tinkCredentialStub();

const listCredentialsOfProviders = () =>
  listTinkCredentialsResponseStub(listTinkProvidersResponseStub().providers);

export const listTinkCredentials: MakeReply = () => replyWith(listCredentialsOfProviders());

export const createTinkCredential: MakeReply = () =>
  replyFromRequest(({ providerName }: TinkCredentialsPayload) => {
    currentCredential = {
      ...currentCredential,
      providerName,
      status: TinkCredentialStatus.CREATED,
    };
    return currentCredential;
  });

/** Keeps to the credential that was the current one when the routes were made. */
export const getTinkCredential =
  (status: TinkCredentialStatus): MakeReply =>
  () =>
    replyWith({ ...currentCredential, status });

export const listServiceProviders: MakeReply = () =>
  replyWith({ items: [{ self: 'mock', country: TinkMarket.DK }] });

export const listConsents: MakeReply = () =>
  replyFromRequest(() => ({
    items: listCredentialsOfProviders().credentials.map(({ providerName }) => {
      const serviceProvider: ConsentServiceProvider = {
        orgId: providerName,
        country: TinkMarket.DK,
        self: CONSENT_PATH,
      };
      return consentStub({ self: CONSENT_PATH, serviceProvider });
    }),
  }));

export const createConsent: MakeReply = () =>
  replyFromRequest((consent: CreateConsentPayload) => ({
    items: [{ ...consent, self: CONSENT_PATH }],
  }));
