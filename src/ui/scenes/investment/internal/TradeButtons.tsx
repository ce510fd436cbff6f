import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type TradeButton = {
  readonly title: string;
  readonly disabled?: boolean;
  readonly onPress: () => void;
};

/** Sell on the left, if there is something to sell, and buy on the right. */
export const TradeButtons = ({ sell, buy }: { sell?: TradeButton; buy: TradeButton }) => {
  // Disabled, a button lets through what scrolls below it.
  const style = [styles.button, { backgroundColor: colorScheme.staticColors.white.color }];
  return (
    <View style={styles.row}>
      {sell && <ButtonPlain type="light" size="large" elevated {...sell} style={style} />}
      <ButtonPlain type="action" size="large" elevated {...buy} style={style} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  button: { flex: 1, marginHorizontal: 5, borderRadius: 26 },
});
