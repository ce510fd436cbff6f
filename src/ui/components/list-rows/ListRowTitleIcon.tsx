/*
 * Draws a badge, an icon or nothing in front of the texts. `titleBadge` picks the kind, and a
 * picture or an icon name must be there as well for anything to appear. `titleIconColor` comes
 * before the row's colour, but only for the plain icon.
 */
import { type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeImage } from '~/ui/components/badges/BadgeImage';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { listRowTextVertical } from './listRowMeasures';

export type ListRowTitleIconProps = {
  titleIcon?: IconN80Name;
  titleIconColor?: string;
  /** A round badge in place of the icon. A row that says anything about it has no border. */
  titleBadge?: boolean;
  titleBadgeUrl?: ImageSourcePropType;
  titleAlign?: 'center' | 'top';
};

/** Stands in front of a row's texts. */
export const ListRowTitleIcon = ({
  titleIcon,
  titleIconColor,
  titleBadge = false,
  titleBadgeUrl,
  titleAlign = 'center',
  color,
}: ListRowTitleIconProps & { color: string }) => {
  // A picture wins over an icon. A badge with neither draws nothing, since the return further down
  // also asks for `titleBadge` to be off.
  if (titleBadge && (titleBadgeUrl || titleIcon)) {
    return (
      <View style={styles.badge}>
        {titleBadgeUrl ? (
          <BadgeImage source={titleBadgeUrl} size="small" />
        ) : (
          <BadgeIcon icon80Name="payment" size="small" />
        )}
      </View>
    );
  }
  return titleIcon && !titleBadge ? (
    <View style={[styles.icon, titleAlign === 'center' ? styles.centered : styles.top]}>
      <Icon80 name={titleIcon} color={titleIconColor ?? color} />
    </View>
  ) : null;
};

/**
 * The fixed width of 26 keeps the titles of rows below each other in line, however wide their
 * icons are drawn.
 */
const styles = StyleSheet.create({
  badge: { marginRight: 12, justifyContent: 'center' },
  icon: { width: 26, marginRight: 8, alignItems: 'center' },
  centered: { justifyContent: 'center' },
  top: { paddingTop: listRowTextVertical },
});
