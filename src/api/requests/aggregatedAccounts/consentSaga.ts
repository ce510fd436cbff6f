import { call } from 'typed-redux-saga';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { findConsent as findConsentIn } from '~/api/queries/aggregatedAccounts/tinkProviderHelpers';
import {
  getTinkConsentsQueryKey,
  getTinkConsentsQueryOptions,
} from '~/api/queries/aggregatedAccounts/useTinkConsents';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import takeEveryApiRequest from '~/api/requests/takeEveryApiRequest';
import {
  ConsentAccessByAgreement,
  ConsentDomain,
  ConsentType,
  type CreateConsentPayload,
  type DeleteConsentPayload,
  type TinkConsent,
  type TinkMarket,
} from '~/api/types/tink';
import { createAction } from '~/base/createAction';
import { dateUtc } from '~/base/helpers/dates';

export const UPDATE_CONSENT_REQUEST = 'consents/UPDATE_REQUEST';
export const UPDATE_CONSENT_SUCCESS = 'consents/UPDATE_SUCCESS';
export const UPDATE_CONSENT_FAILURE = 'consents/UPDATE_FAILURE';
export const DELETE_CONSENT_REQUEST = 'consents/DELETE_REQUEST';
export const DELETE_CONSENT_SUCCESS = 'consents/DELETE_SUCCESS';
export const DELETE_CONSENTS_FAILURE = 'consents/DELETE_FAILURE';
export const CREATE_CONSENT_SUCCESS = 'consents/CREATE_SUCCESS';
export const CREATE_CONSENT_FAILURE = 'consents/CREATE_FAILURE';

export const consentSagaActions = {
  updateConsent: (request: ApiRequest<TinkConsent>) =>
    createAction(UPDATE_CONSENT_REQUEST, { request }),
  updateConsentSuccess: (response: unknown) => createAction(UPDATE_CONSENT_SUCCESS, { response }),
  updateConsentFailed: (error: unknown) => createAction(UPDATE_CONSENT_FAILURE, { error }),
  deleteConsent: (request: ApiRequest<DeleteConsentPayload>) =>
    createAction(DELETE_CONSENT_REQUEST, { request }),
  deleteConsentSuccess: (response: unknown) => createAction(DELETE_CONSENT_SUCCESS, { response }),
  deleteConsentsFailed: (error: unknown) => createAction(DELETE_CONSENTS_FAILURE, { error }),
  createConsentSuccess: (response: unknown) => createAction(CREATE_CONSENT_SUCCESS, { response }),
  createConsentFailed: (error: unknown) => createAction(CREATE_CONSENT_FAILURE, { error }),
} as const;

const forgetConsents = ({ queryClient }: ApiSagaContext) =>
  call(() => queryClient.invalidateQueries({ queryKey: getTinkConsentsQueryKey() }));

export function* updateConsent(
  context: ApiSagaContext,
  { request }: ReturnType<typeof consentSagaActions.updateConsent>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => context.vyxApi.updateConsent(payload), {
    successActionCreator: consentSagaActions.updateConsentSuccess,
    failedActionCreator: consentSagaActions.updateConsentFailed,
    resolve,
    reject,
  });
  yield* forgetConsents(context);
}

export function* deleteConsent(
  context: ApiSagaContext,
  { request }: ReturnType<typeof consentSagaActions.deleteConsent>,
) {
  const { payload, resolve, reject } = request;
  yield* callApi(() => context.vyxApi.deleteConsent(payload), {
    successActionCreator: consentSagaActions.deleteConsentSuccess,
    failedActionCreator: consentSagaActions.deleteConsentsFailed,
    resolve,
    reject,
  });
  yield* forgetConsents(context);
}

export function* findConsent(
  orgId: string,
  country: TinkMarket,
  { vyxApi, queryClient }: ApiSagaContext,
) {
  const consents = yield* call(() => queryClient.fetchQuery(getTinkConsentsQueryOptions(vyxApi)));
  return findConsentIn(consents, orgId, country);
}

/** In a month without this day, the last day counts. If the bank refuses, the earlier consent stays. */
export function* refreshConsent(
  consent: TinkConsent,
  consentText: string,
  validMonths: number,
  context: ApiSagaContext,
) {
  const validUntil = dateUtc().add(validMonths, 'month').toISOString();
  const payload = { ...consent, consentText, validUntil };
  yield* call(updateConsent, context, consentSagaActions.updateConsent({ payload }));
}

/** In a month without this day, the first days of the next month follow. */
const addMonths = (date: Date, months: number) => {
  const later = new Date(date);
  later.setMonth(later.getMonth() + months);
  return later;
};

function* createConsent(
  context: ApiSagaContext,
  serviceProvider: CreateConsentPayload['serviceProvider'],
  consentText: string,
  validMonths: number,
) {
  const now = new Date();
  const payload: CreateConsentPayload = {
    consentText,
    serviceProvider,
    access: { byAgreement: ConsentAccessByAgreement.ALL },
    domain: ConsentDomain.BANKING,
    recurringIndicator: true,
    validUntil: addMonths(now, validMonths).toISOString(),
    frequencyPerDay: 4,
    consentStatus: ConsentType.VALID,
    lastActionDate: now.toISOString(),
  };
  try {
    yield* callApi(() => context.vyxApi.createConsent(payload), {
      successActionCreator: consentSagaActions.createConsentSuccess,
      failedActionCreator: consentSagaActions.createConsentFailed,
      // It ends the login at the other bank: nobody may read there without a consent.
      reject: (error) => {
        throw error;
      },
    });
  } finally {
    yield* forgetConsents(context);
  }
}

/** The aggregator may read at the other bank only what the customer has consented to here. */
export function* createOrRefreshConsent(
  context: ApiSagaContext,
  orgId: string,
  country: TinkMarket,
  consentText: string,
  validMonths: number,
) {
  try {
    const consent = yield* call(findConsent, orgId, country, context);
    if (consent) {
      yield* call(refreshConsent, consent, consentText, validMonths, context);
      return;
    }
    const { items } = yield* call(() => context.vyxApi.listServiceProviders({ country, orgId }));
    const [serviceProvider] = items;
    if (!serviceProvider || items.length > 1) {
      throw new Error('Did not find service provider for consent');
    }
    const { self } = serviceProvider;
    yield* call(createConsent, context, { self }, consentText, validMonths);
  } catch (error) {
    // The customer hears it in the bank's words.
    if (error instanceof VyxApiError) {
      throw error;
    }
    const reason = error instanceof Error ? error.message : '';
    throw new Error(`Could not create new or refresh existing consent: ${reason}`);
  }
}

export default function* consentSaga(context: ApiSagaContext) {
  yield* takeEveryApiRequest(DELETE_CONSENT_REQUEST, deleteConsent, context);
  yield* takeEveryApiRequest(UPDATE_CONSENT_REQUEST, updateConsent, context);
}
