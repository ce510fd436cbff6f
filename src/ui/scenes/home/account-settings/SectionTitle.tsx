import { StyleSheet, View } from 'react-native';
import { styling } from '~/ui/components/layout/styling';
import { Txt } from '~/ui/components/text/Txt';
import { Counter } from './Counter';

export const SectionTitle = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <Txt.H2 text={text} accessibilityRole="header" />
  </View>
);

type CounterProps = { text: string; numberOfAccounts: number; numberOfSlots: number };

export const SectionTitleWithCounter = ({
  text,
  numberOfAccounts,
  numberOfSlots,
}: CounterProps) => (
  <View style={styles.row}>
    <Txt.H2 text={text} accessibilityRole="header" />
    <Counter value={numberOfAccounts} maxLength={numberOfSlots} />
  </View>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: styling.sceneMarginSmall,
    paddingBottom: 10,
  },
});
