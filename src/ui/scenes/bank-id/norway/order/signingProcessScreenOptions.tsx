import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { HeaderTitle } from '~/ui/components/headers/HeaderTitle';

/** What is signed decides on the title. */
export const signingProcessScreenOptions: SceneNavigationOptions = ({ route }) => {
  const { payload } = (route.params ?? {}) as Partial<SceneConfig<{ sceneTitle?: string }>>;
  return { headerTitle: () => <HeaderTitle title={payload?.sceneTitle} /> };
};
