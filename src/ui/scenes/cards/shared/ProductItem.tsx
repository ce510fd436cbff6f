import { StyleSheet, TouchableOpacity } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Box } from '~/ui/components/form/box-inputs/Box';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = { title: string; description: string; selected: boolean; onPress: () => void };

/** A product to choose; the chosen one has a border. */
export const ProductItem = ({ title, description, selected, onPress }: Props) => (
  <Box showBorder={selected} style={styles.box}>
    <TouchableOpacity
      accessibilityRole="button"
      {...toAriaState({ selected })}
      activeOpacity={ACTIVE_OPACITY}
      disabled={selected}
      onPress={onPress}
      style={styles.touchable}
    >
      <TextPlain
        text={title}
        fontSize={14}
        fontWeight="bold"
        accessibilityRole={undefined}
        style={styles.title}
      />
      <TextPlain text={description} fontSize={13} accessibilityRole={undefined} />
    </TouchableOpacity>
  </Box>
);

const styles = StyleSheet.create({
  box: { marginBottom: 10 },
  touchable: { paddingTop: 24, paddingBottom: 26, paddingHorizontal: 20 },
  title: { marginBottom: 6 },
});
