import { AxiosHeaders } from 'axios';
import {
  getTarnCardEndpoints,
  getTarnCommunicationEndpoints,
  getTarnCustomerPreferencesEndpoints,
  getTarnEinvoiceEndpoints,
  getTarnEndpoints,
  getTarnInvestmentUniverseEndpoints,
  getTarnLoansEndpoints,
  getTarnMessageSubscriptionEndpoints,
  getTarnOddEndpoints,
  getTarnTermsEndpoints,
  getTarnUsersEndpoints,
} from '~/api/endpoints/endpointMaps';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { vyxApiErrorMapper } from '~/api/errors/vyxApiErrorMapper';
import { uuid } from '~/base/helpers/uuid';
import { withinCustomerSession } from './customerSession';
import type { RequestConfiguration } from './RequestConfiguration';
import { getCacheGeneration } from './ResponseStore';
import { readAnswer } from './readAnswer';
import { getHost } from './urls';
import type { VyxApiConfig } from './VyxApiConfig';

const buildEndpoints = (config: VyxApiConfig) => ({
  ...getTarnEndpoints(config.ebankEnvironment),
  ...getTarnLoansEndpoints(config.ebankLoansEnvironment),
  ...getTarnCustomerPreferencesEndpoints(config.ebankCustomerPreferencesEnvironment),
  ...getTarnInvestmentUniverseEndpoints(config.ebankVerOziEnvironment),
  ...getTarnMessageSubscriptionEndpoints(config.ebankMessageSubscriptionEnvironment),
  ...getTarnCardEndpoints(config.ebankCardEnvironment),
  ...getTarnCommunicationEndpoints(config.ebankCommunicationEnvironment),
  ...getTarnEinvoiceEndpoints(config.ebankEinvoiceEnvironment),
  ...getTarnUsersEndpoints(config.ebankUsersEnvironment),
  ...getTarnOddEndpoints(config.ebankOddEnvironment),
  ...getTarnTermsEndpoints(config.ebankTermsEnvironment),
  ...config.endpointOverwrites,
});
export type Endpoints = ReturnType<typeof buildEndpoints>;

/** Sends calls to the back end: headers, error model, and one renewal of an expired token. */
export class VyxApiClient {
  readonly config: VyxApiConfig;
  #endpoints?: Endpoints;

  constructor(config: VyxApiConfig) {
    this.config = { cacheTimeoutDefault: 300_000, ...config };
  }

  /** Built for the first request: the app's first screens send none. */
  get endpoints(): Endpoints {
    this.#endpoints ??= buildEndpoints(this.config);
    return this.#endpoints;
  }

  getHttpInstance() {
    return this.config.httpInstance;
  }

  setLanguage(language: string): void {
    this.config.language = language;
  }

  async headers(skipAuth = false): Promise<Record<string, string | undefined>> {
    const { subscriptionKey, language, deviceId, additionalDefaultHeaders } = this.config;
    return {
      'Ocp-Apim-Subscription-Key': subscriptionKey,
      'Accept-Language': language,
      'EU-Device-ID': deviceId,
      VYXGuid: uuid(),
      ...additionalDefaultHeaders,
      ...(!skipAuth && { Authorization: `Bearer ${await this.#getAccessToken()}` }),
    };
  }

  /** Yields the response body, or the whole response. */
  request<T = unknown>(
    configuration: RequestConfiguration,
    returnFullResponse = false,
  ): Promise<T> {
    return withinCustomerSession((assertOpen) =>
      this.#request<T>(configuration, returnFullResponse, assertOpen),
    );
  }

  async #request<T>(
    configuration: RequestConfiguration,
    returnFullResponse: boolean,
    assertOpen: () => void,
    isRetry = false,
  ): Promise<T> {
    if (!isRetry) {
      // The replay sends the same record: its body is wrapped once, and what it reads is as old as
      // the first attempt.
      if (configuration.bodyName) {
        configuration.data = { [configuration.bodyName]: configuration.data ?? {} };
      }
      configuration.cacheGeneration = getCacheGeneration();
    }
    try {
      const response = await this.#send(configuration);
      return (returnFullResponse ? response : response.data) as T;
    } catch (failure) {
      const error = vyxApiErrorMapper(failure);
      const isTokenRefused = error.code === VyxApiErrorCode.UNAUTHORIZED_HTTP401;
      if (!isTokenRefused || configuration.skipAuth || isRetry) {
        throw error;
      }
    }
    // After a logout, the new token could be the next customer's.
    assertOpen();
    await this.#renewAccessToken();
    assertOpen();
    return this.#request(configuration, returnFullResponse, assertOpen, true);
  }

  /** Calls carry the customer's token, and an address may have come with an answer. */
  #assertOwnAddress({ url = '' }: RequestConfiguration) {
    const host = getHost(url);
    if (host === undefined) {
      return;
    }
    const { baseUrl, accessProviderBaseUrl, signingProviderBaseUrl } = this.config;
    const paths = Object.values<string>(this.endpoints);
    const own = [baseUrl, accessProviderBaseUrl, signingProviderBaseUrl, ...paths].map(getHost);
    if (!own.includes(host)) {
      throw new Error("The customer's token goes to no other host");
    }
  }

  async #send(configuration: RequestConfiguration) {
    this.#assertOwnAddress(configuration);
    const headers = new AxiosHeaders();
    const own = await this.headers(configuration.skipAuth);
    for (const [name, value] of [
      ...Object.entries(own),
      ...Object.entries(configuration.headers ?? {}),
    ]) {
      if (value === undefined || value === null) {
        headers.delete(name);
      } else {
        headers.set(name, value);
      }
    }
    const { httpInstance, baseUrl } = this.config;
    return httpInstance.request({
      baseURL: baseUrl,
      transformResponse: [httpInstance.defaults.transformResponse ?? [], readAnswer].flat(),
      ...configuration,
      headers,
    });
  }

  async #getAccessToken() {
    try {
      return await this.config.getAccessToken();
    } catch (failure) {
      throw new VyxApiError(
        'An error occured trying to get access token',
        VyxApiErrorCode.ACCESS_TOKEN_RETRIEVAL_FAILED,
        failure,
      );
    }
  }

  async #renewAccessToken() {
    try {
      await this.config.storeAccessToken(await this.config.renewAccessToken());
    } catch (failure) {
      throw new VyxApiError(
        'An error occured trying to renew access token',
        VyxApiErrorCode.ACCESS_TOKEN_RENEWAL_FAILED,
        failure,
      );
    }
  }
}
