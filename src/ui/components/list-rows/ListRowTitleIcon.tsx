import { StyleSheet, View } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import { listRowTextVertical } from './listRowMeasures';

export type ListRowTitleIconProps = {
  titleIcon?: IconN80Name;
  titleIconColor?: string;
  titleAlign?: 'center' | 'top';
};

/** Stands in front of a row's texts. */
export const ListRowTitleIcon = ({
  titleIcon,
  titleIconColor,
  titleAlign = 'center',
  color,
}: ListRowTitleIconProps & { color: string }) =>
  titleIcon ? (
    <View style={[styles.icon, titleAlign === 'center' ? styles.centered : styles.top]}>
      <Icon80 name={titleIcon} color={titleIconColor ?? color} />
    </View>
  ) : null;

const styles = StyleSheet.create({
  icon: { width: 26, marginRight: 8, alignItems: 'center' },
  centered: { justifyContent: 'center' },
  top: { paddingTop: listRowTextVertical },
});
