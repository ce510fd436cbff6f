import { listLegacyAdvisors } from './messageOperations';
import type { Operation, Service } from './Operation';
import { type Operations, operations } from './operations';

type Row = Operations[keyof Operations] | typeof listLegacyAdvisors;
type ServiceRow<S extends Service> = Extract<Row, { readonly service: S }>;
type WholePathRow = Exclude<Row, { readonly service: Service }>;
type EndpointMap<R extends Row> = Record<R['key'], string>;

const rows: readonly Operation[] = [...Object.values(operations), listLegacyAdvisors];

const collectPaths = (service: Service | undefined, basePath: string) =>
  Object.fromEntries(
    rows
      .filter((row) => row.service === service)
      .map((row) => [row.key, `${basePath}${row.path}`] as const),
  );

const createServiceMap =
  <S extends Service>(service: S, defaultBasePath: string) =>
  (basePath: string = defaultBasePath) =>
    collectPaths(service, basePath) as EndpointMap<ServiceRow<S>>;

const getServicePaths = createServiceMap('ebanking', '/api/tarn/ebanking/v2');

/** Also holds the paths of all services that have no base path. */
export const getTarnEndpoints = (
  basePath?: string,
): EndpointMap<ServiceRow<'ebanking'> | WholePathRow> => ({
  ...getServicePaths(basePath),
  ...(collectPaths(undefined, '') as EndpointMap<WholePathRow>),
});

export const getTarnLoansEndpoints = createServiceMap('loans', '/api/tarn/ebanking-loans/v1');

export const getTarnCustomerPreferencesEndpoints = createServiceMap(
  'customerPreferences',
  '/api/tarn/ebanking-customer-preferences/v1',
);

const getInvestmentPaths = createServiceMap('investmentUniverse', '/api/verozi/ebanking/v1');

export const getTarnInvestmentUniverseEndpoints = (basePath?: string) => ({
  ...getInvestmentPaths(basePath),
  GET_SAXO_FSSO_CREDENTIALS: operations.getSaxoFssoCredentials.path as string,
});

export const getTarnMessageSubscriptionEndpoints = createServiceMap(
  'messageSubscriptions',
  '/api/tarn/ebanking-message-subscriptions/v1',
);

export const getTarnCardEndpoints = createServiceMap('cards', '/api/tarn/ebanking-cards/v1');

export const getTarnCommunicationEndpoints = createServiceMap(
  'communication',
  '/api/tarn/ebanking-communication/v1',
);

export const getTarnEinvoiceEndpoints = createServiceMap(
  'einvoice',
  '/api/tarn/ebanking-einvoice/v1',
);

export const getTarnUsersEndpoints = createServiceMap('users', '/api/tarn/ebanking-users/v1');

export const getTarnOddEndpoints = createServiceMap(
  'dueDiligence',
  '/api/tarn/ebanking-ongoing-due-diligence/v1',
);

export const getTarnTermsEndpoints = createServiceMap('terms', '/api/tarn/ebanking-terms/v1');
