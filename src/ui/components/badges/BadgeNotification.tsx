import { StyleSheet, View } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const SIZE = 23;

/** The small marker at the corner of a badge or an icon: a text, or else an icon. */
export const BadgeNotification = ({
  text,
  iconName,
}: {
  text?: string;
  iconName?: IconN80Name;
}) => {
  const { bg, fg } = colorScheme.commonColors.notification;
  return (
    <View
      style={[
        styles.pill,
        { backgroundColor: bg.color },
        iconName && !text ? { width: SIZE } : undefined,
      ]}
    >
      {text ? (
        <TextPlain text={text} fontSize={13} fontWeight="bold" color={fg.color} />
      ) : (
        iconName && <Icon80 name={iconName} color={fg.color} style={styles.icon} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  pill: {
    height: SIZE,
    minWidth: SIZE,
    borderRadius: SIZE / 2,
    paddingHorizontal: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  icon: { transform: [{ scale: 0.7 }] },
});
