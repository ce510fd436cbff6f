import { StyleSheet, View } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG, NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { sharing } from '~/platform/sharing/sharing';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import type { DocumentViewerPayload } from '../shared/DocumentConfig';
import { getShareRequest } from './documentContent';
import { FileViewer } from './FileViewer';
import { useDocument } from './useDocument';
import { WebDocumentViewer } from './WebDocumentViewer';

const DocumentViewer = ({ route }: SceneProps<DocumentViewerPayload>) => {
  const { documentConfig, sceneTitle, shareSceneTitle } = assertExists(route.params.payload);
  const { labels } = useLabelProvider<'sceneTitle'>();
  const dispatchError = useDispatchError();
  const { content, isLoading, error } = useDocument(documentConfig);
  const shareRequest = getShareRequest(content);

  const share = async () => {
    try {
      await sharing.share({ ...assertExists(shareRequest), title: shareSceneTitle });
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };

  const reportUnreadable = () =>
    dispatchError(new Error('The document is damaged'), NAVIGATE_BACK_ERROR_CONFIG);

  const title = sceneTitle ?? labels.sceneTitle;
  return (
    <HubSpokeContainer headerTitle={title}>
      <LoadView loading={isLoading}>
        {content?.kind === 'file' && (
          <FileViewer file={content} share={share} onUnreadable={reportUnreadable} />
        )}
        {content?.kind === 'web' && <WebDocumentViewer page={content.page} />}
        {!content && <FailedSceneView error={error} />}
      </LoadView>
      <View style={[styles.bar, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
        <TransitionFade show={shareRequest !== undefined}>
          <IconN80Button
            name="arrowExportHigh"
            accessibilityLabel={shareSceneTitle ?? title}
            disabled={isLoading}
            onPress={share}
          />
        </TransitionFade>
      </View>
    </HubSpokeContainer>
  );
};

/** One document, which can be handed on. */
export const DocumentViewerScene = sceneConnect(DocumentViewer, {
  sceneType: SceneType.DOCUMENT_VIEWER,
});

const styles = StyleSheet.create({
  bar: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingHorizontal: 10,
    borderTopWidth: 1,
  },
});
