import { StyleSheet, View } from 'react-native';
import type { DocumentPackage } from '~/api/types/documents';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { ListBoxCheckmarkView } from '~/ui/components/list-boxes/ListBoxCheckmarkView';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  documents: DocumentPackage;
  active: boolean;
  /** For papers that can be signed with others. */
  onToggle?: () => void;
  /** For the others. */
  onOpenMenu?: () => void;
};

export const DocumentListItem = ({ documents, active, onToggle, onOpenMenu }: Props) => {
  const { labels } = useLabelProvider<{
    documentStatusTypes?: readonly LabelMapping[];
    signingCaseContextMenuTitle: string;
  }>(SceneType.DOCUMENT);
  const { formatLongDate } = useIntl();
  const { title, status, transferDate } = documents;
  return (
    <ListBoxBackground>
      <ListBoxCheckmarkView
        active={active}
        hideCheckmark={!onToggle}
        onPress={onToggle}
        accessibilityLabel={title}
        renderRight={() =>
          onOpenMenu && (
            <IconN80Button
              name="threeDotsVertical"
              accessibilityLabel={[labels.signingCaseContextMenuTitle, title].join(', ')}
              onPress={onOpenMenu}
              style={styles.menu}
            />
          )
        }
      >
        <View style={[styles.texts, { paddingRight: onOpenMenu ? 42 : 18 }]}>
          <TextPlain
            text={getLabelMapping(labels.documentStatusTypes, status)}
            fontSize={13}
            numberOfLines={1}
          />
          <TextPlain text={title} fontSize={14} fontWeight="black" numberOfLines={1} />
          <TextPlain text={formatLongDate(transferDate)} fontSize={13} numberOfLines={1} />
        </View>
      </ListBoxCheckmarkView>
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  texts: { flex: 1, paddingLeft: 10 },
  menu: { position: 'absolute', top: 0, right: 0, bottom: 0, height: '100%' },
});
