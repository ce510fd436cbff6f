import type { RootState } from '~/app/store/rootReducer';
import { useSelector } from '~/base/appStoreHooks';
import { killSwitchSelector } from '~/core/appStatus/killSwitchReducer';

/** Whether something covers the app's screens, so that a screen reader must not reach them. */
export const useTarnAppAccessible = (): boolean =>
  useSelector(
    (state: RootState) => state.ui.dialog.length > 0 || !!killSwitchSelector.error(state),
  );
