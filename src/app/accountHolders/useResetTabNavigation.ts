import { useStore } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import { appNavigationSelector } from '~/ui/navigation5/appNavigationReducer';
import { getMainTabRoutes, resetMainTabs } from '~/ui/navigation5/navigationRef';
import { initialTabStackRoutes } from '~/ui/navigation5/routeNames';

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
