import { useStore } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { appNavigationSelector } from '~/core/navigation/appNavigationReducer';
import { getMainTabRoutes, resetMainTabs } from '~/core/navigation/navigationRef';
import { initialTabStackRoutes } from '~/core/navigation/routeNames';

const firstScenes: Readonly<Record<string, string | undefined>> = initialTabStackRoutes;

/** What the tabs show belongs to the former selection: all start anew, the one left stays in front. */
export const useResetTabNavigation = () => {
  const store = useStore<RootState>();
  return () => {
    const { prevRoute } = appNavigationSelector.appNavigation(store.getState());
    const index = getMainTabRoutes()?.findIndex((name) => firstScenes[name] === prevRoute) ?? 0;
    resetMainTabs(Math.max(index, 0));
  };
};
