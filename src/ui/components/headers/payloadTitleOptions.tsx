import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { HeaderTitle } from './HeaderTitle';

/** For scenes whose title depends on what they are opened with, and not on their labels. */
export const payloadTitleOptions: SceneNavigationOptions = ({ route }) => {
  const { payload } = (route.params ?? {}) as Partial<SceneConfig<{ headerTitle?: string }>>;
  return { headerTitle: () => <HeaderTitle title={payload?.headerTitle} /> };
};
