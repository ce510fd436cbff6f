import { ScrollView, StyleSheet } from 'react-native';
import { useTinkConsents } from '~/api/queries/aggregatedAccounts/useTinkConsents';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { HtmlText } from '~/ui/components/html/HtmlText';
import { LoadView } from '~/ui/components/loading/LoadView';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

export type TinkProviderConsentScenePayload = { readonly tinkAccountHolder: TinkAccountHolder };

const TinkProviderConsent = ({ route }: SceneProps<TinkProviderConsentScenePayload>) => {
  const { associatedProvider } = route.params.payload.tinkAccountHolder;
  const { labels } = useLabelProvider<'consentNotFoundText' | 'buttonLabel'>();
  const { data, isLoading } = useTinkConsents();
  const { navigateCloseOverlay } = useAppNavigation();
  const consent = data?.items.find(
    ({ serviceProvider }) => serviceProvider?.orgId === associatedProvider?.name,
  );
  return (
    <SceneBackground navHeaderTop>
      <LoadView loading={isLoading}>
        <ScrollView contentContainerStyle={styles.body}>
          <HtmlText html={consent?.consentText || labels.consentNotFoundText} />
        </ScrollView>
      </LoadView>
      <SceneFooterButton title={labels.buttonLabel} onPress={navigateCloseOverlay} />
    </SceneBackground>
  );
};

/** What the customer has allowed for a connected bank. */
export const TinkProviderConsentScene = sceneConnect(TinkProviderConsent, {
  sceneType: SceneType.TINK_PROVIDER_CONSENT,
});

const styles = StyleSheet.create({ body: { padding: 30 } });
