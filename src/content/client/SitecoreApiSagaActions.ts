import type { Action } from 'redux';
import type { Locale } from '~/api/types/Locale';
import { createAction } from '~/base/createAction';
import type { DataContext } from '~/content/dataContext/DataContext';
import type { SitecoreFeature } from '~/core/featureFlags/SitecoreFeature';
import type { KillSwitchResult } from './KillSwitchDocument';
import type { SitecoreApi } from './SitecoreApi';

/** Decides only who learns of a failure: at HIGH the customer, who can try again; at NORMAL the log. */
export const SitecoreFetchingPriority = {
  NORMAL: 0,
  HIGH: 1,
} as const;
export type SitecoreFetchingPriority =
  (typeof SitecoreFetchingPriority)[keyof typeof SitecoreFetchingPriority];

export type DataContextFetchConfig = {
  priority: SitecoreFetchingPriority;
  locale?: Locale;
  headers?: Record<string, string>;
  /** Whether the copy on the device may answer. */
  cache?: boolean;
};

const FETCH_KILL_SWITCH = 'sitecoreApiSaga/FETCH_KILL_SWITCH';
const KILL_SWITCH_SUCCESS = 'sitecoreApiSaga/KILL_SWITCH_SUCCESS';
const KILL_SWITCH_FAILED = 'sitecoreApiSaga/KILL_SWITCH_FAILED';
const SITECORE_API_INIT = 'sitecoreApiSaga/SITECORE_API_INIT';
const FETCH_DATA_CONTEXT = 'sitecoreApiSaga/FETCH_DATA_CONTEXT';
const DATA_CONTEXT_SUCCESS = 'sitecoreApiSaga/DATA_CONTEXT_SUCCESS';
const DATA_CONTEXT_FAILED = 'sitecoreApiSaga/DATA_CONTEXT_FAILED';
const REFRESH_FAILED = 'sitecoreApiSaga/REFRESH_FAILED';
const SET_FEATURES = 'sitecoreApiSaga/SET_FEATURES';

const fetchKillSwitch = (priority: SitecoreFetchingPriority) =>
  createAction(FETCH_KILL_SWITCH, { priority });

const fetchDataContext = (config: DataContextFetchConfig) =>
  createAction(FETCH_DATA_CONTEXT, { config });

const refreshFailed = (error: unknown, requests: readonly FetchDataContextAction[]) =>
  createAction(REFRESH_FAILED, { error, requests });

export type FetchKillSwitchAction = ReturnType<typeof fetchKillSwitch>;
export type FetchDataContextAction = ReturnType<typeof fetchDataContext>;

/** A failure carries the fetch that failed, so that the error dialog can put it again. */
export const SitecoreApiSagaActions = {
  FETCH_KILL_SWITCH,
  KILL_SWITCH_SUCCESS,
  KILL_SWITCH_FAILED,
  SITECORE_API_INIT,
  FETCH_DATA_CONTEXT,
  DATA_CONTEXT_SUCCESS,
  DATA_CONTEXT_FAILED,
  REFRESH_FAILED,
  SET_FEATURES,
  fetchKillSwitch,
  killSwitchSuccess: (result: KillSwitchResult) => createAction(KILL_SWITCH_SUCCESS, { result }),
  killSwitchFailed: (error: unknown, causingAction: FetchKillSwitchAction) =>
    createAction(KILL_SWITCH_FAILED, { error, causingAction }),
  sitecoreApiInit: (api: SitecoreApi) => createAction(SITECORE_API_INIT, { api }),
  fetchDataContext,
  dataContextSuccess: (context: DataContext) => createAction(DATA_CONTEXT_SUCCESS, { context }),
  dataContextFailed: (error: unknown, causingAction: FetchDataContextAction) =>
    createAction(DATA_CONTEXT_FAILED, { error, causingAction }),
  /** Releases those who wait for these requests at NORMAL priority; nobody else hears of it. */
  refreshFailed,
  setFeatures: (features: SitecoreFeature[]) => createAction(SET_FEATURES, { features }),
} as const;

type ActionCreators = Extract<
  (typeof SitecoreApiSagaActions)[keyof typeof SitecoreApiSagaActions],
  (...args: never[]) => unknown
>;
export type SitecoreApiSagaAction = ReturnType<ActionCreators>;

export const isRefreshFailureOf =
  (request: FetchDataContextAction) =>
  (action: Action): action is ReturnType<typeof refreshFailed> =>
    action.type === REFRESH_FAILED &&
    (action as ReturnType<typeof refreshFailed>).requests.includes(request);
