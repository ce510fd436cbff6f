import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { styling } from '~/ui/components/layout/styling';
import { ListBoxBackground } from '~/ui/components/list-boxes/ListBoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  icon: IconN80Name;
  status?: string;
  title?: string;
  subtitle?: string;
  value?: string;
  note?: string;
  /** What screen readers say of the button with three dots. */
  contextMenuLabel?: string;
  onContextMenuPress?: () => void;
  onPress?: () => void;
  disabled?: boolean;
};

type PairProps = { strong?: string; subtle?: string; isRight?: boolean };

const TextPair = ({ strong, subtle, isRight = false }: PairProps) => (
  <View style={isRight ? styles.right : styles.left}>
    <TextPlain text={strong} fontSize={14} fontWeight="black" numberOfLines={1} />
    <TextPlain
      text={subtle}
      fontSize={13}
      color={colorScheme.foregroundColors.dark.shade8}
      numberOfLines={1}
    />
  </View>
);

/** An agreement that pays by itself, with what can be done with it. */
export const PaymentAgreementListItem = ({
  icon,
  status,
  title,
  subtitle,
  value,
  note,
  contextMenuLabel,
  onContextMenuPress,
  onPress,
  disabled,
}: Props) => (
  <ListBoxBackground disabled={disabled}>
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole={onPress && 'button'}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        disabled={!onPress}
        onPress={onPress}
        style={[styles.agreement, !onContextMenuPress && styles.alone]}
      >
        <BadgeIcon size="tiny" icon80Name={icon} />
        <View style={styles.texts}>
          {status ? (
            <TextPlain
              text={status}
              fontSize={13}
              color={colorScheme.foregroundColors.dark.shade8}
              numberOfLines={1}
            />
          ) : null}
          <View style={styles.pairs}>
            <TextPair strong={title} subtle={subtitle} />
            <TextPair strong={value} subtle={note} isRight />
          </View>
        </View>
      </TouchableOpacity>
      {onContextMenuPress && (
        <IconN80Button
          name="threeDotsVertical"
          accessibilityLabel={contextMenuLabel}
          onPress={onContextMenuPress}
        />
      )}
    </View>
  </ListBoxBackground>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', paddingRight: 5 },
  agreement: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'stretch',
    paddingLeft: 15,
  },
  alone: { paddingRight: styling.listItem.paddingHorizontal - 5 },
  texts: { flex: 1, marginLeft: 15 },
  pairs: { flexDirection: 'row', justifyContent: 'space-between' },
  left: { flexShrink: 1, maxWidth: '70%', marginRight: 10 },
  right: { flexShrink: 0, maxWidth: '70%', alignItems: 'flex-end' },
});
