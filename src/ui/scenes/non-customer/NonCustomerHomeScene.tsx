import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SceneType } from '~/ui/navigation5/SceneType';
import { sceneConnect } from '~/ui/navigation5/sceneConnect';

const NonCustomerHome = () => <SceneBackground testID={SceneType.NON_CUSTOMER_HOME} />;

/** The bank has nothing to show here: what there is to see comes from an extension. */
export const NonCustomerHomeScene = sceneConnect(NonCustomerHome, {
  sceneType: SceneType.NON_CUSTOMER_HOME,
});
