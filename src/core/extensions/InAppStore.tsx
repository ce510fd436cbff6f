import { type ReactNode, use } from 'react';
import { ReactReduxContext } from 'react-redux';
import { AppStoreContext } from '~/base/appStoreHooks';

/** For the app's own scenes, which a plug-in may show among its own: these see the app's store. */
export const InAppStore = ({ children }: { children?: ReactNode }) => {
  const appStore = use(AppStoreContext);
  return appStore ? <ReactReduxContext value={appStore}>{children}</ReactReduxContext> : children;
};
