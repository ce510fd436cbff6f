import { StyleSheet, View } from 'react-native';
import type { Advisor } from '~/api/types/messages';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeInitials } from '~/ui/components/badges/BadgeInitials';
import { NAVIGATION_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { IconLock } from '../threads/IconLock';

export type ThreadHeaderProps = {
  subject: string;
  advisor?: Advisor;
  categoryLabel: string;
  isPrivate: boolean;
};

const Avatar = ({ advisor }: Pick<ThreadHeaderProps, 'advisor'>) =>
  advisor ? (
    <BadgeInitials
      size="tiny"
      initials={`${advisor.firstName?.charAt(0) ?? ''}${advisor.lastName?.charAt(0) ?? ''}`}
    />
  ) : (
    <BadgeIcon size="tiny" icon80Name="bankBuilding" />
  );

/** Names the conversation. The control that closes the screen stands at its right end. */
export const ThreadHeader = ({ subject, advisor, categoryLabel, isPrivate }: ThreadHeaderProps) => (
  <View style={[styles.row, { borderColor: colorScheme.foregroundColors.dark.shade1 }]}>
    <Avatar advisor={advisor} />
    <View style={styles.texts}>
      <TextPlain text={categoryLabel} fontSize={13} numberOfLines={1} />
      <TextPlain
        text={subject}
        fontSize={14}
        fontWeight="black"
        numberOfLines={1}
        accessibilityRole="header"
      />
    </View>
    {isPrivate && <IconLock />}
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: NAVIGATION_HEIGHT,
    paddingLeft: 20,
    paddingRight: 60,
    borderBottomWidth: 1,
  },
  texts: { flex: 1, paddingHorizontal: 10 },
});
