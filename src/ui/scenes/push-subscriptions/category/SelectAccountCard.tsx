import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';

type Props = { onPress: () => void; accessibilityLabel: string; children: ReactNode };

/** The empty card, for one more account. */
export const SelectAccountCard = ({ onPress, accessibilityLabel, children }: Props) => (
  <ListBoxTouch
    accessibilityLabel={accessibilityLabel}
    backgroundProps={{ outline: true, dashedOutline: true }}
    boxHeight={70}
    onPress={onPress}
  >
    <View style={styles.content}>
      <Icon80 name="plus" />
      {children}
    </View>
  </ListBoxTouch>
);

const styles = StyleSheet.create({
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 10,
  },
});
