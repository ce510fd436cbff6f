import type { RootState } from '~/app/store/rootReducer';
import { useSelector } from '~/base/appStoreHooks';
import { createAction } from '~/base/createAction';

const SHOW_NOTIFICATION = 'extensionsReducer/SHOW_NOTIFICATION';

export const ExtensionsActions = {
  showNotification: (show: boolean) => createAction(SHOW_NOTIFICATION, { show }),
};

export type ExtensionsState = { showNotification: boolean };

const initialState: ExtensionsState = { showNotification: false };

export const extensionsReducer = (
  state = initialState,
  action: ReturnType<typeof ExtensionsActions.showNotification>,
): ExtensionsState =>
  action.type === SHOW_NOTIFICATION ? { showNotification: action.show } : state;

export const extensionsSelector = {
  showNotification: (state: RootState) => state.extensions.showNotification,
};

/** Whether the extension has something new to show in its tab. */
export const useShowNotification = () => useSelector(extensionsSelector.showNotification);
