import type {
  AddSupplementalInformationPayload,
  CreateConsentPayload,
  ListConsentsResponse,
  ListServiceProvidersResponse,
  ListTinkAccountsResponse,
  ListTinkCredentialsResponse,
  ListTinkProvidersResponse,
  TinkConsent,
  TinkCredentialsPayload,
} from '~/api/types/tink';
import { uuid } from '~/base/helpers/uuid';
import {
  describeServiceProvider,
  getBankConsents,
  giveBankConsent,
} from '~/mocks/customer/other-banks/bankConsents';
import {
  answerOtherBank,
  disconnect,
  followConnection,
  listConnections,
  logInAtOtherBank,
  readAnew,
} from '~/mocks/customer/other-banks/connections';
import { listOutsideAccounts } from '~/mocks/customer/other-banks/outsideAccounts';
import { providers } from '~/mocks/customer/other-banks/providers';
import type { MockRequest } from './MockRequest';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';
import { readFromUrl } from './readFromUrl';

export const listProviders: MakeReply = () =>
  replyFromRequest((): ListTinkProvidersResponse => ({ providers }));

export const listCredentials: MakeReply = () =>
  replyFromRequest((): ListTinkCredentialsResponse => ({ credentials: listConnections() }));

export const listOutside: MakeReply = () =>
  replyFromRequest((): ListTinkAccountsResponse => ({ accounts: listOutsideAccounts() }));

const readId = (request: MockRequest) => readFromUrl(request, 'GET_TINK_CREDENTIALS', '[ID]');

const notFound = { statusCode: 404, title: 'Unknown connection' };

export const getCredential: MakeReply = () =>
  replyFromRequest((_, request) => {
    const credential = followConnection(readId(request));
    if (!credential) {
      throw notFound;
    }
    return credential;
  });

export const createCredential: MakeReply = () =>
  replyFromRequest(({ providerName, fields }: TinkCredentialsPayload) =>
    logInAtOtherBank(uuid(), providerName, fields),
  );

export const renewCredential: MakeReply = () =>
  replyFromRequest(({ providerName, fields }: TinkCredentialsPayload, request) =>
    logInAtOtherBank(readId(request), providerName, fields),
  );

export const refreshCredential: MakeReply = () =>
  replyFromRequest((_, request) => {
    readAnew(readFromUrl(request, 'REFRESH_TINK_CREDENTIALS', '[ID]'));
    return {};
  });

export const addInformation: MakeReply = () =>
  replyFromRequest(({ information }: AddSupplementalInformationPayload, request) => {
    const id = readFromUrl(request, 'ADD_SUPPLEMENTAL_INFORMATION_TO_TINK_CREDENTIALS', '[ID]');
    answerOtherBank(id, Object.values(information));
    return {};
  });

export const deleteCredential: MakeReply = () =>
  replyFromRequest((_, request) => {
    disconnect(readId(request));
    return {};
  });

export const listServiceProviders: MakeReply = () =>
  replyFromRequest(
    ({ orgId }: { readonly orgId: string }): ListServiceProvidersResponse => ({
      items: [describeServiceProvider(orgId)],
    }),
  );

export const listBankConsents: MakeReply = () =>
  replyFromRequest((): ListConsentsResponse => ({ items: [...getBankConsents().values()] }));

export const createBankConsent: MakeReply = () =>
  replyFromRequest((payload: CreateConsentPayload) => ({ items: [giveBankConsent(payload)] }));

export const updateBankConsent: MakeReply = () =>
  replyFromRequest((consent: TinkConsent) => {
    getBankConsents().set(consent.id, consent);
    return {};
  });

/** A consent's id ends both addresses at which it can be withdrawn. */
export const deleteBankConsent: MakeReply = () =>
  replyFromRequest((_, { url = '' }) => {
    getBankConsents().delete(decodeURIComponent(url.slice(url.lastIndexOf('/') + 1)));
    return {};
  });
