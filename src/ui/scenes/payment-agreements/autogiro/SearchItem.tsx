import { StyleSheet, TouchableOpacity } from 'react-native';
import type { AutoGiroCreditor } from '~/api/types/paymentAgreements';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = { autogiroCreditor: AutoGiroCreditor; onPress: () => void };

export const SearchItem = ({ autogiroCreditor, onPress }: Props) => (
  <TouchableOpacity accessibilityRole="button" style={styles.row} onPress={onPress}>
    <TextPlain text={autogiroCreditor.name} fontWeight="bold" />
    <TextPlain text={autogiroCreditor.bgNumber} fontSize={14} />
    <TextPlain text={autogiroCreditor.postalAddress} fontSize={14} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  row: {
    marginHorizontal: 10,
    marginBottom: 10,
    paddingHorizontal: 20,
    paddingVertical: 12,
    borderRadius: 12,
    backgroundColor: colorScheme.staticColors.white.color,
  },
});
