import axios, { type AxiosInstance, type InternalAxiosRequestConfig } from 'axios';
import { isHttpError } from '~/api/errors/httpErrors';
import { uuid } from '~/base/helpers/uuid';
import type { TelemetryClient } from '~/platform/telemetry/types';
import type { RequestConfiguration } from './RequestConfiguration';
import { getHost } from './urls';

type SentConfig = InternalAxiosRequestConfig & Pick<RequestConfiguration, 'urlTemplate'>;

let client: TelemetryClient | undefined;

/** The first requests go out before the bank's content has said whether it wants to hear of them. */
export const reportRequestsTo = (telemetryClient: TelemetryClient) => {
  client = telemetryClient;
};

/**
 * Reports what the instance sends: of an address only the template, since it may hold a customer's
 * number. The bank's gateway, and no other host, is told to which operation a request belongs.
 */
export const setupRequestTelemetry = (httpInstance: AxiosInstance, gatewayUrl: string): void => {
  const transport = axios.getAdapter(httpInstance.defaults.adapter);

  httpInstance.defaults.adapter = async (config: SentConfig) => {
    const { method = 'get', baseURL = '', url = '', urlTemplate = 'n/a' } = config;
    const request = client?.startRequest(
      uuid().replaceAll('-', '').slice(16),
      `${method.toUpperCase()} ${urlTemplate}`,
    );
    if (request?.trace && getHost(axios.getUri({ baseURL, url })) === getHost(gatewayUrl)) {
      config.headers.set('traceparent', request.trace);
    }
    try {
      const response = await transport(config);
      request?.end(response.status);
      return response;
    } catch (error) {
      request?.end(isHttpError(error) ? error.response?.status : undefined);
      throw error;
    }
  };
};
