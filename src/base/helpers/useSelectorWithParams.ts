import type { RootState } from '~/app/store/rootReducer';
import { useSelector } from '~/base/appStoreHooks';

/** Reads the store through a selector that takes more than the state. */
export const useSelectorWithParams = <Parameters extends unknown[], Result>(
  selector: (state: RootState, ...parameters: Parameters) => Result,
  ...parameters: Parameters
): Result => useSelector((state: RootState) => selector(state, ...parameters));
