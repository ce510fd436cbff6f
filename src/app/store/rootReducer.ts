import { combineReducers, type Reducer, type StateFromReducersMapObject } from 'redux';
import { entitiesReducer } from '~/api/entities/entitiesReducer';
import { dataContextReducer } from '~/content/dataContext/dataContextReducer';
import { appStatusReducer } from '~/core/appStatus/appStatusReducer';
import { customerSettingsReducer } from '~/core/customerSettings/customerSettingsReducer';
import { extensionsReducer } from '~/core/extensions/extensionsReducer';
import { featureFlagsReducer } from '~/core/featureFlags/featureFlagsReducer';
import { apiEnvironmentReducer } from '~/dev/environments/apiEnvironmentReducer';
import { ResetStoreActions } from './ResetStoreActions';
import { uiReducer } from './uiReducer';

const slices = {
  ui: uiReducer,
  api: apiEnvironmentReducer,
  appStatus: appStatusReducer,
  entities: entitiesReducer,
  featureFlags: featureFlagsReducer,
  dataContext: dataContextReducer,
  customerSettings: customerSettingsReducer,
  extensions: extensionsReducer,
};

export type RootState = StateFromReducersMapObject<typeof slices>;

// Each slice knows only its own actions; the store takes every action.
const combinedReducer = combineReducers(slices) as unknown as Reducer<RootState>;

/** A reset brings back every initial value and keeps nothing but the count of resets. */
const rootReducer: Reducer<RootState> = (state, action) => {
  if (action.type !== ResetStoreActions.RESET_STORE || !state) {
    return combinedReducer(state, action);
  }
  const fresh = combinedReducer(undefined, action);
  return { ...fresh, ui: { ...fresh.ui, renderCycle: state.ui.renderCycle + 1 } };
};

export default rootReducer;
