import type { ApiRequest } from '~/api/requests/ApiRequest';
import type {
  AddSupplementalInformationPayload,
  TinkCredential,
  TinkCredentialsPayload,
} from '~/api/types/tink';
import { createAction } from '~/base/createAction';

export const CREATE_TINK_CREDENTIALS_REQUEST = 'tink-credentials/CREATE_REQUEST';
export const CREATE_TINK_CREDENTIALS_SUCCESS = 'tink-credentials/CREATE_SUCCESS';
export const CREATE_TINK_CREDENTIALS_FAILURE = 'tink-credentials/CREATE_FAILURE';
export const REAUTHENTICATE_TINK_CREDENTIALS_REQUEST = 'tink-credentials/REAUTHENTICATE_REQUEST';
export const REAUTHENTICATE_TINK_CREDENTIALS_SUCCESS = 'tink-credentials/REAUTHENTICATE_SUCCESS';
export const REAUTHENTICATE_TINK_CREDENTIALS_FAILURE = 'tink-credentials/REAUTHENTICATE_FAILURE';
export const DELETE_TINK_CREDENTIALS_REQUEST = 'tink-credentials/DELETE_REQUEST';
export const DELETE_TINK_CREDENTIALS_SUCCESS = 'tink-credentials/DELETE_SUCCESS';
export const DELETE_TINK_CREDENTIALS_FAILURE = 'tink-credentials/DELETE_FAILURE';
export const REFRESH_TINK_CREDENTIALS_REQUEST = 'tink-credentials/REFRESH_REQUEST';
export const REFRESH_TINK_CREDENTIALS_SUCCESS = 'tink-credentials/REFRESH_SUCCESS';
export const REFRESH_TINK_CREDENTIALS_FAILURE = 'tink-credentials/REFRESH_FAILURE';
export const ADD_SUPPLEMENTAL_INFORMATION_TINK_CREDENTIALS_REQUEST =
  'tink-credentials/ADD_SUPPLEMENTAL_INFORMATION_REQUEST';
export const ADD_SUPPLEMENTAL_INFORMATION_TINK_CREDENTIALS_SUCCESS =
  'tink-credentials/ADD_SUPPLEMENTAL_INFORMATION_SUCCESS';
export const ADD_SUPPLEMENTAL_INFORMATION_TINK_CREDENTIALS_FAILURE =
  'tink-credentials/ADD_SUPPLEMENTAL_INFORMATION_FAILURE';
export const CREATE_TINK_CREDENTIALS_STATUS = 'tink-credentials/CREATE_TINK_STATUS';
export const RESET_TINK_CREDENTIALS_STATUS = 'tink-credentials/RESET_TINK_STATUS';

/** Connects, renews, reads anew and disconnects the customer's logins at other banks. */
export const TinkCredentialsSagaActions = {
  createTinkCredential: (request: ApiRequest<TinkCredentialsPayload, TinkCredential>) =>
    createAction(CREATE_TINK_CREDENTIALS_REQUEST, { request }),
  createTinkCredentialSuccess: (response: TinkCredential) =>
    createAction(CREATE_TINK_CREDENTIALS_SUCCESS, { response }),
  createTinkCredentialFailed: (error: unknown) =>
    createAction(CREATE_TINK_CREDENTIALS_FAILURE, { error }),

  reauthenticateTinkCredentials: (request: ApiRequest<TinkCredentialsPayload, TinkCredential>) =>
    createAction(REAUTHENTICATE_TINK_CREDENTIALS_REQUEST, { request }),
  reauthenticateTinkCredentialsSuccess: (response: TinkCredential) =>
    createAction(REAUTHENTICATE_TINK_CREDENTIALS_SUCCESS, { response }),
  reauthenticateTinkCredentialsFailed: (error: unknown) =>
    createAction(REAUTHENTICATE_TINK_CREDENTIALS_FAILURE, { error }),

  deleteTinkCredential: (request: ApiRequest<TinkCredential, unknown>) =>
    createAction(DELETE_TINK_CREDENTIALS_REQUEST, { request }),
  deleteTinkCredentialSuccess: (response: unknown) =>
    createAction(DELETE_TINK_CREDENTIALS_SUCCESS, { response }),
  deleteTinkCredentialFailed: (error: unknown) =>
    createAction(DELETE_TINK_CREDENTIALS_FAILURE, { error }),

  refreshTinkCredentials: (request: ApiRequest<TinkCredential, void>) =>
    createAction(REFRESH_TINK_CREDENTIALS_REQUEST, { request }),
  refreshTinkCredentialsSuccess: () => createAction(REFRESH_TINK_CREDENTIALS_SUCCESS),
  refreshTinkCredentialsFailed: (error: unknown) =>
    createAction(REFRESH_TINK_CREDENTIALS_FAILURE, { error }),

  addSupllementalInformationToTinkCredentials: (
    request: ApiRequest<AddSupplementalInformationPayload, unknown>,
  ) => createAction(ADD_SUPPLEMENTAL_INFORMATION_TINK_CREDENTIALS_REQUEST, { request }),
  addSupllementalInformationToTinkCredentialsSuccess: (response: unknown) =>
    createAction(ADD_SUPPLEMENTAL_INFORMATION_TINK_CREDENTIALS_SUCCESS, { response }),
  addSupllementalInformationToTinkCredentialsFailed: (error: unknown) =>
    createAction(ADD_SUPPLEMENTAL_INFORMATION_TINK_CREDENTIALS_FAILURE, { error }),

  /** The latest state of the login that the customer is following. */
  createTinkCredentialStatus: (credential: TinkCredential) =>
    createAction(CREATE_TINK_CREDENTIALS_STATUS, { credential }),
  resetTinkCredentialStatus: () => createAction(RESET_TINK_CREDENTIALS_STATUS),
} as const;
