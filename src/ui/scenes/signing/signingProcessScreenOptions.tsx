import { HeaderTitle } from '~/ui/navigation5/header/HeaderTitle';
import type { SceneConfig } from '~/ui/navigation5/SceneConfig';
import type { SceneNavigationOptions } from '~/ui/navigation5/sceneConnect';

/** What is signed decides on the title. */
export const signingProcessScreenOptions: SceneNavigationOptions = ({ route }) => {
  const { payload } = (route.params ?? {}) as Partial<SceneConfig<{ sceneTitle?: string }>>;
  return { headerTitle: () => <HeaderTitle title={payload?.sceneTitle} /> };
};
