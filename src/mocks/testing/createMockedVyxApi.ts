/*
 * Wires up an API client for tests.
 */
import axios from 'axios';
import { VyxApi } from '~/api/client/VyxApi';
import { createMockAdapter } from '~/mocks/backend/createMockAdapter';
import mockVyxApi from '~/mocks/backend/mockVyxApi';

/** The real client in front of the app's own mock back end, which answers at once. */
export const createMockedVyxApi = () => {
  const httpInstance = axios.create();
  const adapter = createMockAdapter(httpInstance);
  // The mock routes are registered on the very axios instance that the client gets below.
  mockVyxApi(adapter);
  // Hosts under .invalid never resolve, so a request that slipped past the adapter would reach no
  // server.
  const api = new VyxApi({
    httpInstance,
    baseUrl: 'https://gateway.invalid',
    accessProviderBaseUrl: 'https://access.invalid',
    signingProviderBaseUrl: 'https://signing.invalid',
    subscriptionKey: '',
    language: 'da',
    deviceId: 'test',
    additionalDefaultHeaders: {},
    // Tokens are fixed and storing one does nothing, so no login is needed.
    getAccessToken: async () => 'token',
    renewAccessToken: async () => 'token',
    storeAccessToken: async () => {},
    tinkTestMode: false,
  });
  return { api, adapter, httpInstance };
};
