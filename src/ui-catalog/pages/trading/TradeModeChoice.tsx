import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';

type Props<Mode> = { sell: Mode; buy: Mode; children: (mode: Mode) => ReactNode };

/** Asks which of two forms to show. It stays until the page is left. */
export const TradeModeChoice = <Mode,>({ sell, buy, children }: Props<Mode>) => {
  const [chosen, setChosen] = useState<{ mode: Mode }>();
  return (
    <View style={styles.page}>
      {chosen ? (
        children(chosen.mode)
      ) : (
        <View style={styles.buttons}>
          <ButtonPlain title="Sell" onPress={() => setChosen({ mode: sell })} />
          <ButtonPlain title="Buy" onPress={() => setChosen({ mode: buy })} />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
});
