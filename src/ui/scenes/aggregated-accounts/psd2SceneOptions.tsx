import type { StackNavigationOptions } from '@react-navigation/stack';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { TinkSignupMode } from '~/api/types/tink';
import { SceneType } from '~/content/dataContext/SceneType';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { HeaderTitle, HeaderTitleN5 } from '~/ui/components/headers/HeaderTitle';

const noBackControl: StackNavigationOptions = { headerLeft: () => null };

/** Who renews a consent came from the account holder, not from the list of banks. */
export const psd2SignupConsentSceneOptions: SceneNavigationOptions = ({ route }) => {
  const { payload } = (route.params ?? {}) as Partial<SceneConfig<{ mode?: TinkSignupMode }>>;
  return payload?.mode === TinkSignupMode.UPDATE
    ? {
        ...noBackControl,
        headerTitle: () => (
          <HeaderTitleN5
            sceneType={SceneType.PSD2_SIGNUP_ADDITIONAL_BANKS}
            titleId="renewInformationText"
          />
        ),
      }
    : {};
};

export const psd2CredentialUpdateSceneOptions: SceneNavigationOptions = ({ route }) => {
  const { payload } = (route.params ?? {}) as Partial<
    SceneConfig<{ accountHolder?: TinkAccountHolder }>
  >;
  const title = payload?.accountHolder?.associatedProvider?.financialInstitutionName;
  return { ...noBackControl, headerTitle: () => <HeaderTitle title={title} /> };
};

/** The connection to the other bank is under way: only the closer leads out. */
export const psd2CredentialStatusSceneOptions: StackNavigationOptions = {
  ...noBackControl,
  headerTitle: () => null,
  gestureEnabled: false,
};
