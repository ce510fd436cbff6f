import { assertExists } from '~/app/store/assertExists';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { SceneType } from '~/ui/navigation5/SceneType';
import { type SceneProps, sceneConnect } from '~/ui/navigation5/sceneConnect';
import type { SigningScenePayload } from '../shared/useSignable';
import { useSigningOutcome } from './useSigningOutcome';
import { useSigningWay } from './useSigningWay';

const Signing = ({ route }: SceneProps<SigningScenePayload>) => {
  const payload = assertExists(route.params.payload);
  const { succeed, fail, close } = useSigningOutcome(payload);
  const SigningWay = useSigningWay();
  return (
    <HubSpokeContainer onGoBack={close}>
      <SigningWay bundle={payload.bundle} onSuccess={succeed} onError={fail} />
    </HubSpokeContainer>
  );
};

/** Where the customer signs whatever waits for a signature. */
export const SigningScene = sceneConnect(Signing, { sceneType: SceneType.SIGNING });
