import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BadgeInitials } from '~/ui/components/badges/BadgeInitials';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { styling } from '~/ui/components/layout/styling';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { IconLock } from './IconLock';

export type CommunicationThreadIcon = 'attachments' | 'lock' | 'unreadMessages';

const UnreadMessages = () => {
  const { labels } = useLabelProvider<'documentUnreadStatusLabel'>(SceneType.DOCUMENT_ARCHIVE);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={labels.documentUnreadStatusLabel}
      style={styles.dotBox}
    >
      <View style={[styles.dot, { backgroundColor: colorScheme.actionColors.action.bg.color }]} />
    </View>
  );
};

const renderIcon = {
  attachments: () => <Icon80 name="clips" />,
  lock: () => <IconLock />,
  unreadMessages: () => <UnreadMessages />,
};

type Props = {
  title: string;
  subtitle: string;
  /** Of whoever wrote last. */
  initials: string;
  date: string;
  icons: readonly CommunicationThreadIcon[];
  unreadMessages: boolean;
  onPress?: () => void;
};

/** A thread of messages in the list of threads. */
export const CommunicationThreadItem = ({
  title,
  subtitle,
  initials,
  date,
  icons,
  unreadMessages,
  onPress,
}: Props) => {
  const { action } = colorScheme.actionColors;
  const { dark } = colorScheme.foregroundColors;
  const color = unreadMessages ? action.bg.color : dark.color;
  return (
    <ListBoxTouch onPress={onPress}>
      <View style={styles.row}>
        <BadgeInitials
          initials={initials}
          size="tiny"
          color={unreadMessages ? action.fg.color : dark.color}
          backgroundColor={unreadMessages ? color : colorScheme.staticColors.white.color}
        />
        <View style={styles.texts}>
          <TextPlain text={title} fontWeight="black" color={color} numberOfLines={1} />
          <TextPlain text={subtitle} fontSize={13} color={color} numberOfLines={1} />
        </View>
        <View>
          <TextPlain
            text={date}
            fontSize={13}
            color={color}
            numberOfLines={1}
            defaultTextAlign="right"
          />
          <View style={styles.icons}>
            {icons.map((icon) => (
              <View key={icon} style={styles.icon}>
                {renderIcon[icon]()}
              </View>
            ))}
          </View>
        </View>
      </View>
    </ListBoxTouch>
  );
};

const styles = StyleSheet.create({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: styling.listItemSmall.paddingHorizontal,
  },
  texts: { flex: 1, paddingHorizontal: 10 },
  icons: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    minHeight: 30,
    // Both lines stand beside those of the texts.
    marginTop: -2,
    marginBottom: -8,
  },
  icon: { paddingLeft: 6 },
  dotBox: { width: 12, alignItems: 'center' },
  dot: { width: 8, height: 8, borderRadius: 4 },
});
