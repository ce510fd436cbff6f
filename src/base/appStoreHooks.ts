import { createContext, use } from 'react';
import {
  createDispatchHook,
  createSelectorHook,
  createStoreHook,
  type ReactReduxContextValue,
  useDispatch as usualDispatch,
  useSelector as usualSelector,
  useStore as usualStore,
} from 'react-redux';

/** Holds the app's store where the library's own context holds that of a plug-in. */
export const AppStoreContext = createContext<ReactReduxContextValue | null>(null);

/** A component is in a plug-in's screen from its first drawing to its last, or never. */
const inAppStore = <Hook extends (...parameters: never[]) => unknown>(
  usualHook: Hook,
  hookInPlugin: Hook,
) =>
  ((...parameters) => {
    const hook = use(AppStoreContext) ? hookInPlugin : usualHook;
    return hook(...parameters);
  }) as Hook;

// For what plug-ins may use in their screens.
export const useDispatch = inAppStore(usualDispatch, createDispatchHook(AppStoreContext));
export const useSelector = inAppStore(usualSelector, createSelectorHook(AppStoreContext));
export const useStore = inAppStore(usualStore, createStoreHook(AppStoreContext));
