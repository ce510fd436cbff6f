import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useIntl } from '~/content/formatting/useIntl';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { platformSelect } from '~/ui/components/layout/platformSelect';
import { StdFontFamily } from '~/ui/components/text/fonts';
import { TextComp } from '~/ui/components/text/TextComp';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  day: string;
  isSelected: boolean;
  isDisabled: boolean;
  isInMonth: boolean;
  onPress: () => void;
};

export const DatePickerDay = ({ day, isSelected, isDisabled, isInMonth, onPress }: Props) => {
  const { formatAccessibleDate } = useIntl();
  const { dark } = colorScheme.foregroundColors;
  const { bg, fg } = colorScheme.actionColors.action;
  // A day that can't be chosen looks like one, also where it is the present choice.
  const isMarked = isSelected && !isDisabled;
  const ordinaryColor = isDisabled || !isInMonth ? dark.shade5 : dark.color;
  return (
    <View style={styles.cell}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={formatAccessibleDate(day)}
        {...toAriaState({ selected: isMarked })}
        disabled={isDisabled}
        onPress={onPress}
        onLongPress={onPress}
        style={[styles.day, isMarked && { backgroundColor: bg.color }]}
      >
        <TextComp
          text={Number(day.slice(-2))}
          fontSize={15}
          color={isMarked ? fg.color : ordinaryColor}
          accessibilityRole={undefined}
          style={styles.number}
        />
      </TouchableOpacity>
    </View>
  );
};

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', marginTop: platformSelect({ ios: 10, android: 8 }) },
  day: {
    width: '100%',
    maxWidth: 40,
    aspectRatio: 1,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
  },
  number: { fontFamily: StdFontFamily.BOLD },
});
