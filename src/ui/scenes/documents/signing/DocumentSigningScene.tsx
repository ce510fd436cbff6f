import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { type DocumentSigningPayload, DocumentSigningWebView } from './DocumentSigningWebView';

const DocumentSigning = ({ route }: SceneProps<DocumentSigningPayload>) => {
  const { navigateGoBack } = useAppNavigation();
  return (
    <SceneBackground navHeaderTop>
      <DocumentSigningWebView {...route.params.payload} onSigned={navigateGoBack} />
    </SceneBackground>
  );
};

/** The page on which the customer signs papers, over the list of them. */
export const DocumentSigningScene = sceneConnect(DocumentSigning, {
  sceneType: SceneType.DOCUMENT_SIGNING,
});
