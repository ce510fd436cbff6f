import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

export type SimpleActionReceiptScenePayload = {
  readonly title: string;
  readonly message: string;
  readonly buttonLabel: string;
  readonly icon: IconN80Name;
};

const SimpleActionReceiptOverlay = ({ route }: SceneProps<SimpleActionReceiptScenePayload>) => {
  const { title, message, buttonLabel, icon } = route.params.payload;
  const { navigateCloseOverlay } = useAppNavigation();
  return (
    <SceneBackground navHeaderTop headerBorder={false}>
      <SimpleActionReceipt
        title={title}
        message={message}
        icon={icon}
        buttonLabel={buttonLabel}
        onButtonPress={navigateCloseOverlay}
      />
    </SceneBackground>
  );
};

export const SimpleActionReceiptScene = sceneConnect(SimpleActionReceiptOverlay, {
  sceneType: SceneType.SIMPLE_ACTION_RECEIPT,
});
