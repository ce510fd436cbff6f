import { listLegacyAdvisors } from '~/api/endpoints/messageOperations';
import type { Operation } from '~/api/endpoints/Operation';
import type { OperationMethods } from '~/api/endpoints/OperationMethods';
import { operations } from '~/api/endpoints/operations';
import { VyxApiError } from '~/api/errors/VyxApiError';
import type { ListAdvisorsResponse } from '~/api/types/messages';
import type { ListTinkProvidersPayload, ListTinkProvidersResponse } from '~/api/types/tink';
import { buildRequest } from './buildRequest';
import type { RequestConfiguration } from './RequestConfiguration';
import { getHost } from './urls';
import { VyxApiClient } from './VyxApiClient';
import type { VyxApiConfig } from './VyxApiConfig';

type Fields = Readonly<Record<string, unknown>>;

const callOperation = async <T>(
  api: VyxApiClient,
  operation: Operation,
  fields?: Fields,
  overrides?: RequestConfiguration,
): Promise<T> => {
  const paths: Readonly<Record<string, string>> = api.endpoints;
  const path = paths[operation.key] ?? operation.path;
  try {
    return await api.request<T>(buildRequest(operation, path, api.config, fields, overrides));
  } catch (error) {
    if (operation.isDoneWhenGone && error instanceof VyxApiError && error.statusCode === 404) {
      return undefined as T;
    }
    throw error;
  }
};

const createMethod = (operation: Operation) => {
  switch (operation.takes) {
    case 'nothing':
      return function (this: VyxApiClient) {
        return callOperation(this, operation);
      };
    case 'config':
      return function (this: VyxApiClient, config?: RequestConfiguration) {
        return callOperation(this, operation, undefined, config);
      };
    case 'value':
      return function (this: VyxApiClient, value: string) {
        return callOperation(this, operation, { value });
      };
    case 'value, config':
      return function (
        this: VyxApiClient,
        value: string | undefined,
        config?: RequestConfiguration,
      ) {
        return callOperation(this, operation, { value }, config);
      };
    case 'payload':
      return function (this: VyxApiClient, payload?: Fields) {
        return callOperation(this, operation, payload);
      };
    case undefined:
      return function (this: VyxApiClient, payload?: Fields, config?: RequestConfiguration) {
        return callOperation(this, operation, payload, config);
      };
  }
};

const methods = Object.fromEntries(
  Object.entries<Operation>(operations).map(([name, operation]) => [name, createMethod(operation)]),
);
// Each method that is added to an object that is a prototype already takes browsers very long.
class ClientWithOperations extends VyxApiClient {}
Object.setPrototypeOf(methods, VyxApiClient.prototype);
Object.setPrototypeOf(ClientWithOperations.prototype, methods);

const withoutHost = (address: string) => address.slice(getHost(address)?.length);

type OwnMethod = 'listAdvisors' | 'listTinkProviders';

const TypedClient = ClientWithOperations as new (
  config: VyxApiConfig,
) => VyxApiClient & OperationMethods<OwnMethod>;

/** The client of the e-banking back end, with a method for each of its operations. */
export class VyxApi extends TypedClient {
  async listAdvisors<T = ListAdvisorsResponse>(payload?: Fields, legacy = false): Promise<T> {
    return legacy
      ? callOperation(this, listLegacyAdvisors)
      : callOperation(this, operations.listAdvisors, payload);
  }

  async listTinkProviders<T = ListTinkProvidersResponse>(
    payload?: ListTinkProvidersPayload,
  ): Promise<T> {
    const testBanks = { includeTestProviders: true, excludeNonTestProviders: true };
    return callOperation(
      this,
      operations.listTinkProviders,
      { market: payload?.market ?? '' },
      this.config.tinkTestMode ? { params: testBanks } : undefined,
    );
  }

  /** Sends the consent to where it came from: the service may know the gateway by another host or port. */
  async updateConsent<T = unknown>(consent: { readonly self: string }): Promise<T> {
    const basePath = withoutHost(this.config.baseUrl).replace(/\/$/, '');
    const path = withoutHost(consent.self);
    return this.request({
      method: 'PUT',
      url: path.startsWith(`${basePath}/`) ? path.slice(basePath.length) : path,
      params: { expand: 'consents,serviceProvider' },
      data: consent,
      debounce: true,
      bustCache: true,
    });
  }
}
