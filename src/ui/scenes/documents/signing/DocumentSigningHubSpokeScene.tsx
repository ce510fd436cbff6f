import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { type DocumentSigningPayload, DocumentSigningWebView } from './DocumentSigningWebView';

const DocumentSigningHubSpoke = ({ route }: SceneProps<DocumentSigningPayload>) => {
  const { navigateGoBack } = useAppNavigation();
  /** Also the list of papers, and what the customer has just ordered with them. */
  const closeAll = () => {
    navigateGoBack();
    navigateGoBack();
    navigateGoBack();
  };
  return (
    <HubSpokeContainer>
      <DocumentSigningWebView {...route.params.payload} onSigned={closeAll} />
    </HubSpokeContainer>
  );
};

/** The page on which the customer signs the papers of what they have just ordered. */
export const DocumentSigningHubSpokeScene = sceneConnect(DocumentSigningHubSpoke, {
  sceneType: SceneType.DOCUMENT_SIGNING_HUB_SPOKE,
});
