import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { styling } from '~/ui/components/layout/styling';
import { CheckboxView } from '~/ui/components/list-boxes/Checkbox';
import { BoxBackground } from '~/ui/components/scene/BoxBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  title?: string;
  subtitle?: string;
  /** Told whether the box is the chosen one already; the group decides what follows. */
  onPress: (selected: boolean) => void;
  selected: boolean;
};

/** One of several boxes of which one is chosen. */
export const BoxInputRadio = ({ title, subtitle, onPress, selected }: Props) => (
  <TouchableOpacity
    accessibilityRole="radio"
    aria-checked={selected}
    activeOpacity={ACTIVE_OPACITY_SUBTLE}
    onPress={() => onPress(selected)}
    style={styles.touchable}
  >
    <BoxBackground
      containerStyle={[
        styles.box,
        { borderColor: selected ? colorScheme.actionColors.action.bg.color : 'transparent' },
      ]}
    >
      <View style={styles.row}>
        <CheckboxView value={selected} size="small" style={styles.check} />
        <View style={styles.texts}>
          {title ? (
            <TextPlain
              text={title}
              fontSize={13}
              fontWeight={subtitle ? 'bold' : 'normal'}
              accessibilityRole={undefined}
              style={subtitle ? styles.titleAbove : undefined}
            />
          ) : null}
          {subtitle ? (
            <TextPlain text={subtitle} fontSize={13} accessibilityRole={undefined} />
          ) : null}
        </View>
      </View>
    </BoxBackground>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  touchable: { marginBottom: 10 },
  box: { borderWidth: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 70,
    paddingVertical: 20,
    paddingLeft: styling.listItemSmall.paddingHorizontal,
    paddingRight: 30,
  },
  check: { marginRight: 10 },
  texts: { flex: 1 },
  titleAbove: { marginBottom: 4 },
});
