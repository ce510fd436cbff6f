import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';

type TradeButton = {
  readonly title: string;
  readonly disabled?: boolean;
  readonly onPress: () => void;
};

/** Sell on the left, if there is something to sell, and buy on the right. */
export const TradeButtons = ({ sell, buy }: { sell?: TradeButton; buy: TradeButton }) => (
  <View style={styles.row}>
    {sell && <ButtonPlain type="light" size="large" elevated {...sell} style={styles.button} />}
    <ButtonPlain type="action" size="large" elevated {...buy} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row' },
  button: { flex: 1, marginHorizontal: 5 },
});
