import { SceneType } from '~/content/dataContext/SceneType';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { useHideShowQuickAccess } from '~/ui/scenes/outbox/shared/useHideShowQuickAccess';
import { DocumentContainer } from './DocumentContainer';
import { useUnsignedDocuments } from './useUnsignedDocuments';

const DocumentHubSpoke = () => {
  const { navigateRequest } = useAppNavigation();
  const documents = useUnsignedDocuments();
  useHideShowQuickAccess(true, true);
  return (
    <HubSpokeContainer>
      <DocumentContainer
        documents={documents}
        paddingVertical={50}
        onSign={(documentPackagesSelected) =>
          navigateRequest(
            MutedSceneProcedures.documentSigningHubSpokeScene({ documentPackagesSelected }),
          )
        }
      />
    </HubSpokeContainer>
  );
};

/** The same papers, right after the customer has ordered something that needs them. */
export const DocumentHubSpokeScene = sceneConnect(DocumentHubSpoke, {
  sceneType: SceneType.DOCUMENT_HUB_SPOKE,
});
