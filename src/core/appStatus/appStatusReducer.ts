import type { RootState } from '~/app/store/rootReducer';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { AppArea } from './AppArea';
import type { AppStatusAction } from './AppStatusActions';
import type { ExternalService } from './ExternalService';

export type AppStatusState = {
  area: AppArea;
  /** The first screen of the area's navigator, with its parameters. */
  areaInitialConfig?: SceneConfig;
  /** Grows with each change of the area: one that is left and entered again at once starts anew. */
  areaVisit: number;
  companySelectorActive: boolean;
  appNavigationReady: boolean;
  unavailableServices: ExternalService[];
  showTabs: boolean;
  deviceId?: string;
  anonymisedId?: string;
  customerUniqueKey?: string;
  contextModelFetchedAfterLogin: boolean;
};

const initialState: AppStatusState = {
  area: AppArea.ONBOARDING,
  areaVisit: 0,
  companySelectorActive: false,
  appNavigationReady: false,
  unavailableServices: [],
  showTabs: true,
  contextModelFetchedAfterLogin: false,
};

export const appStatusReducer = (state = initialState, action: AppStatusAction): AppStatusState => {
  switch (action.type) {
    case 'appStatus/OPEN_COMPANY_SELECTOR':
      return { ...state, companySelectorActive: true };
    case 'appStatus/CLOSE_COMPANY_SELECTOR':
      return { ...state, companySelectorActive: false };
    case 'appStatus/READY_NAVIGATION_STATE':
      return { ...state, appNavigationReady: true };
    case 'appStatus/SET_UNAVAILABLE_SERVICE':
      return state.unavailableServices.includes(action.service)
        ? state
        : { ...state, unavailableServices: [...state.unavailableServices, action.service] };
    case 'appStatus/CHANGE_AREA':
      return {
        ...state,
        area: action.area,
        areaInitialConfig: action.areaInitialConfig,
        areaVisit: state.areaVisit + (action.area === state.area ? 0 : 1),
      };
    case 'appStatus/ShowTabs':
      return { ...state, showTabs: action.value };
    case 'appStatus/SetDeviceId':
      return { ...state, deviceId: action.deviceId };
    case 'appStatus/SET_ANONYMISED_ID':
      return { ...state, anonymisedId: action.anonymisedId };
    case 'appStatus/SET_CUSTOMER_UNIQUE_KEY':
      return { ...state, customerUniqueKey: action.customerUniqueKey };
    case 'appStatus/CONTEXT_MODEL_FETCHED_AFTER_LOGIN':
      return { ...state, contextModelFetchedAfterLogin: action.value };
    default:
      return state;
  }
};

export const appStatusSelector = {
  area: (state: RootState) => state.appStatus.area,
  areaVisit: (state: RootState) => state.appStatus.areaVisit,
  showTabs: (state: RootState) => state.appStatus.showTabs,
  areaInitialConfig: (state: RootState) => state.appStatus.areaInitialConfig,
  companySelectorActive: (state: RootState) => state.appStatus.companySelectorActive,
  appNavigationStateSelector: (state: RootState) => state.appStatus.appNavigationReady,
  serviceAvailable: (state: RootState, service: ExternalService) =>
    !state.appStatus.unavailableServices.includes(service),
  deviceId: (state: RootState) => state.appStatus.deviceId,
  anonymisedId: (state: RootState) => state.appStatus.anonymisedId,
  customerUniqueKey: (state: RootState) => state.appStatus.customerUniqueKey,
  contextModelFetchedAfterLogin: (state: RootState) =>
    state.appStatus.contextModelFetchedAfterLogin,
};
