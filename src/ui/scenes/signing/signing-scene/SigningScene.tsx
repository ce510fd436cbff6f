import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import type { SigningScenePayload } from '../shared/useSignable';
import { useSigningOutcome } from './useSigningOutcome';
import { useSigningWay } from './useSigningWay';

const Signing = ({ route }: SceneProps<SigningScenePayload>) => {
  const payload = route.params.payload;
  const { begin, succeed, fail, close } = useSigningOutcome(payload);
  const SigningWay = useSigningWay();
  return (
    <HubSpokeContainer onGoBack={close}>
      <SigningWay bundle={payload.bundle} onBegin={begin} onSuccess={succeed} onError={fail} />
    </HubSpokeContainer>
  );
};

/** Where the customer signs whatever waits for a signature. */
export const SigningScene = sceneConnect(Signing, { sceneType: SceneType.SIGNING });
