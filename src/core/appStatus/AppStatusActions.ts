import type { AuthApi } from '~/api/auth/AuthApi';
import type { VyxApi } from '~/api/client/VyxApi';
import { createAction } from '~/base/createAction';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { AppArea } from './AppArea';
import type { ExternalService } from './ExternalService';

const STARTUP = 'appStatus/STARTUP';
export const VYX_API_INIT = 'appStatus/VYX_API_INIT';
const OPEN_COMPANY_SELECTOR = 'appStatus/OPEN_COMPANY_SELECTOR';
const CLOSE_COMPANY_SELECTOR = 'appStatus/CLOSE_COMPANY_SELECTOR';
const READY_NAVIGATION_STATE = 'appStatus/READY_NAVIGATION_STATE';
const SET_UNAVAILABLE_SERVICE = 'appStatus/SET_UNAVAILABLE_SERVICE';
const CHANGE_AREA = 'appStatus/CHANGE_AREA';
const CHANGE_AREA_REQUEST = 'appStatus/CHANGE_AREA_REQUEST';
const SHOW_TABS = 'appStatus/ShowTabs';
const SET_DEVICE_ID = 'appStatus/SetDeviceId';
const SET_ANONYMISED_ID = 'appStatus/SET_ANONYMISED_ID';
const SET_CUSTOMER_UNIQUE_KEY = 'appStatus/SET_CUSTOMER_UNIQUE_KEY';
const CONTEXT_MODEL_FETCHED_AFTER_LOGIN = 'appStatus/CONTEXT_MODEL_FETCHED_AFTER_LOGIN';

export const AppStatusActions = {
  CHANGE_AREA,
  CHANGE_AREA_REQUEST,
  CONTEXT_MODEL_FETCHED_AFTER_LOGIN,
  startup: () => createAction(STARTUP),
  vyxApiInit: (api: VyxApi, auth: AuthApi) => createAction(VYX_API_INIT, { api, auth }),
  openCompanySelector: () => createAction(OPEN_COMPANY_SELECTOR),
  closeCompanySelector: () => createAction(CLOSE_COMPANY_SELECTOR),
  readyNavigationState: () => createAction(READY_NAVIGATION_STATE),
  setUnavailableService: (service: ExternalService) =>
    createAction(SET_UNAVAILABLE_SERVICE, { service }),
  /** Changes the area at once. Flows ask with `changeAreaRequest`. */
  changeArea: (area: AppArea, areaInitialConfig?: SceneConfig) =>
    createAction(CHANGE_AREA, { area, areaInitialConfig }),
  changeAreaRequest: (area: AppArea, areaInitialConfig?: SceneConfig) =>
    createAction(CHANGE_AREA_REQUEST, { area, areaInitialConfig }),
  showTabs: (value: boolean) => createAction(SHOW_TABS, { value }),
  setDeviceId: (deviceId: string) => createAction(SET_DEVICE_ID, { deviceId }),
  setAnonymisedId: (anonymisedId: string | undefined) =>
    createAction(SET_ANONYMISED_ID, { anonymisedId }),
  setCustomerUniqueKey: (customerUniqueKey: string | undefined) =>
    createAction(SET_CUSTOMER_UNIQUE_KEY, { customerUniqueKey }),
  setContextModelFetchedAfterLogin: (value: boolean) =>
    createAction(CONTEXT_MODEL_FETCHED_AFTER_LOGIN, { value }),
} as const;

type ActionCreators = Extract<
  (typeof AppStatusActions)[keyof typeof AppStatusActions],
  (...args: never[]) => unknown
>;
export type AppStatusAction = ReturnType<ActionCreators>;
