import { StyleSheet, View } from 'react-native';
import type { LoginTypeEntry } from '~/content/dataContext/LoginDescriptor';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccessProviderView } from '../access-provider/AccessProviderView';
import {
  type AccessProviderError,
  isAccessProviderLoginType,
  type OnAuthCodeReceived,
} from '../shared/accessProviderLogin';
import { SsnPinLoginView } from './SsnPinLoginView';

export type LoginAccessScenePayload = {
  loginType: LoginTypeEntry;
  clientId: string;
  onAuthCodeReceived: OnAuthCodeReceived;
  onError: (error: AccessProviderError) => void;
};

const LoginTypeView = ({
  loginType,
  clientId,
  onAuthCodeReceived,
  onError,
}: LoginAccessScenePayload) =>
  isAccessProviderLoginType(loginType) ? (
    <View style={styles.page}>
      <AccessProviderView
        accessProviderUrl={loginType.accessProviderUrl}
        clientId={clientId}
        onAuthCodeReceived={onAuthCodeReceived}
        onError={onError}
      />
    </View>
  ) : (
    <SsnPinLoginView onAuthCodeReceived={onAuthCodeReceived} />
  );

const LoginAccessSceneContent = ({ route }: SceneProps<LoginAccessScenePayload>) => (
  <SceneBackground
    color={colorScheme.staticColors.white.color}
    navHeaderTop
    headerBorder={false}
    testID={SceneType.LOGIN_ACCESS}
  >
    <LoginTypeView {...route.params.payload} />
  </SceneBackground>
);

/** Where the customer logs in at the access provider. */
export const LoginAccessScene = sceneConnect(LoginAccessSceneContent, {
  sceneType: SceneType.LOGIN_ACCESS,
});

const styles = StyleSheet.create({ page: { flex: 1, padding: 10 } });
