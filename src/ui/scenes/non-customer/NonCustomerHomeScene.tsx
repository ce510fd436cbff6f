import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

const NonCustomerHome = () => <SceneBackground testID={SceneType.NON_CUSTOMER_HOME} />;

/** The bank has nothing to show here: what there is to see comes from an extension. */
export const NonCustomerHomeScene = sceneConnect(NonCustomerHome, {
  sceneType: SceneType.NON_CUSTOMER_HOME,
});
