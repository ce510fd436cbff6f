import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LargeScrollHeader } from '~/ui/components/headers/LargeScrollHeader';
import { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useSelectionHeader } from '~/ui/scenes/outbox/shared/useSelectionHeader';
import { DocumentContainer } from './DocumentContainer';
import { useUnsignedDocuments } from './useUnsignedDocuments';

const Documents = ({ navigation }: SceneProps) => {
  const { labels } = useLabelProvider<'sceneTitle' | 'documentSigningSceneTitle'>();
  const { navigateOverlayRequest } = useAppNavigation();
  const documents = useUnsignedDocuments();
  const { scrollY, ...listProps } = useLargeScrollHeaderHelper();
  const hasSelection = documents.selection.selected.length > 0;
  useSelectionHeader({ navigation, hasSelection });
  return (
    <View style={styles.fill} testID={SceneType.DOCUMENT}>
      <LargeScrollHeader
        title={labels.sceneTitle}
        icon="documentsPen"
        scrollY={scrollY}
        activeHeader={hasSelection}
        activeBackgroundColor={colorScheme.actionColors.action.bg.color}
        activeColor={colorScheme.actionColors.action.fg.color}
        colorPairBrandVariation={colorScheme.commonColors.actionCenter}
      >
        <DocumentContainer
          {...listProps}
          documents={documents}
          onSign={(documentPackagesSelected) =>
            navigateOverlayRequest(
              SceneProcedures.documentSigningScene(
                // The bank may list them for a while: they must not be signed again unawares.
                { documentPackagesSelected, successCallback: documents.selection.clear },
                labels.documentSigningSceneTitle,
              ),
            )
          }
        />
      </LargeScrollHeader>
    </View>
  );
};

/** The papers that wait for the customer's signature. */
export const DocumentScene = sceneConnect(Documents, { sceneType: SceneType.DOCUMENT });

const styles = StyleSheet.create({ fill: { flex: 1 } });
