import * as maps from '~/api/endpoints/endpointMaps';

/** The paths under which the mock back end answers: those of a client without own base paths. */
export const tarnTestEndpoints = {
  ...maps.getTarnEndpoints(),
  ...maps.getTarnInvestmentUniverseEndpoints(),
  ...maps.getTarnCustomerPreferencesEndpoints(),
  ...maps.getTarnUsersEndpoints(),
  ...maps.getTarnLoansEndpoints(),
  ...maps.getTarnMessageSubscriptionEndpoints(),
  ...maps.getTarnCommunicationEndpoints(),
  ...maps.getTarnEinvoiceEndpoints(),
  ...maps.getTarnCardEndpoints(),
  ...maps.getTarnOddEndpoints(),
  ...maps.getTarnTermsEndpoints(),
};

export type EndpointKey = keyof typeof tarnTestEndpoints;
