import { ScrollView } from 'react-native';
import type { TinkProvider } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { useProviderSelection } from '../internal/useProviderSelection';
import { ProviderRow } from './ProviderRow';

export type PSD2SignupProviderGroupScenePayload = {
  readonly providerGroup?: readonly TinkProvider[];
};

const PSD2SignupProviderGroup = ({ route }: SceneProps<PSD2SignupProviderGroupScenePayload>) => {
  const { providerGroup = [] } = route.params.payload ?? {};
  const selectProvider = useProviderSelection();
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        {providerGroup.map((provider) => (
          <ProviderRow
            key={provider.name}
            provider={provider}
            title={`${provider.displayName} ${provider.displayDescription ?? ''}`}
            onPress={() => selectProvider(provider)}
          />
        ))}
      </ScrollView>
    </SceneBackground>
  );
};

/** The ways to log in at a bank that has several. */
export const PSD2SignupProviderGroupScene = sceneConnect(PSD2SignupProviderGroup, {
  sceneType: SceneType.PSD2_SIGNUP_PROVIDER_GROUP,
});
