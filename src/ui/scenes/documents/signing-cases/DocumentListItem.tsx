import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { ListBoxCheckmarkView } from '~/ui/components/list-boxes/ListBoxCheckmarkView';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  title: string;
  subtitle: string;
  status: string;
  /** Stands at the right. */
  date?: string;
  active: boolean;
  /** For papers that can be signed with others. */
  onToggle?: () => void;
  /** For the others. */
  onOpenMenu?: () => void;
};

export const DocumentListItem = ({
  title,
  subtitle,
  status,
  date,
  active,
  onToggle,
  onOpenMenu,
}: Props) => {
  const { labels } = useLabelProvider<'signingCaseContextMenuTitle'>(SceneType.DOCUMENT);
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
        <View style={[styles.content, { paddingRight: onOpenMenu ? 42 : 18 }]}>
          <View style={styles.texts}>
            <TextPlain text={status} fontSize={13} numberOfLines={1} />
            <TextPlain text={title} fontSize={14} fontWeight="black" numberOfLines={1} />
            <TextPlain text={subtitle} fontSize={13} numberOfLines={1} />
          </View>
          {date ? <TextPlain text={date} fontSize={13} /> : null}
        </View>
      </ListBoxCheckmarkView>
    </ListBoxBackground>
  );
};

const styles = StyleSheet.create({
  content: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 10, paddingLeft: 10 },
  texts: { flex: 1 },
  menu: { position: 'absolute', top: 0, right: 0, bottom: 0, height: '100%' },
});
