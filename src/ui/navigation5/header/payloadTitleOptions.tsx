import type { SceneConfig } from '~/ui/navigation5/SceneConfig';
import type { SceneNavigationOptions } from '~/ui/navigation5/sceneConnect';
import { HeaderTitle } from './HeaderTitle';

/** For scenes whose title depends on what they are opened with, and not on their labels. */
export const payloadTitleOptions: SceneNavigationOptions = ({ route }) => {
  const { payload } = (route.params ?? {}) as Partial<SceneConfig<{ headerTitle?: string }>>;
  return { headerTitle: () => <HeaderTitle title={payload?.headerTitle} /> };
};
