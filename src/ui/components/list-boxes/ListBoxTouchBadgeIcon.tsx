import { StyleSheet, View } from 'react-native';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ListBoxTouch, type ListBoxTouchProps } from './ListBoxTouch';
import { LIST_BOX_HORIZONTAL_MARGIN, LIST_BOX_VERTICAL_MARGIN } from './listBoxMeasures';

type Props = ListBoxTouchProps & {
  badgeIcon?: IconN80Name;
  iconButtonRight?: IconN80Name;
  /** Without it, a tap on the right icon is a tap on the box. */
  onIconButtonRightPress?: () => void;
  iconButtonRightLabel?: string;
};

/** A card with a badge in front of its content, and maybe an icon to press behind it. */
export const ListBoxTouchBadgeIcon = ({
  badgeIcon,
  iconButtonRight,
  onIconButtonRightPress,
  iconButtonRightLabel,
  children,
  ...touchProps
}: Props) => (
  <View>
    <ListBoxTouch {...touchProps}>
      <View style={styles.row}>
        <View style={styles.badge}>
          <BadgeIcon
            size="tiny"
            icon80Name={badgeIcon}
            backgroundColor={colorScheme.staticColors.white.color}
          />
        </View>
        <View style={[styles.content, !iconButtonRight && styles.contentToTheEdge]}>
          {children}
        </View>
        {iconButtonRight ? (
          <View style={styles.right}>
            {onIconButtonRightPress ? null : <Icon80 name={iconButtonRight} />}
          </View>
        ) : null}
      </View>
    </ListBoxTouch>
    {/* Beside the touch target: screen readers find no button inside another. */}
    {iconButtonRight && onIconButtonRightPress ? (
      <IconN80Button
        name={iconButtonRight}
        accessibilityLabel={iconButtonRightLabel}
        onPress={onIconButtonRightPress}
        hitSlop={{ left: 10 }}
        style={styles.button}
      />
    ) : null}
  </View>
);

const rightWidth = 50;

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  badge: { width: 65, paddingLeft: 15, alignItems: 'flex-start', justifyContent: 'center' },
  content: { flex: 1 },
  contentToTheEdge: { paddingRight: 26 },
  right: { width: rightWidth, alignItems: 'center', justifyContent: 'center' },
  button: {
    position: 'absolute',
    top: LIST_BOX_VERTICAL_MARGIN,
    right: LIST_BOX_HORIZONTAL_MARGIN,
    bottom: LIST_BOX_VERTICAL_MARGIN,
    width: rightWidth,
    height: 'auto',
  },
});
