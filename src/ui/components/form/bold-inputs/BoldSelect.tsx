import { StyleSheet, View } from 'react-native';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { BoldInputStepper, type BoldInputStepperColors } from './BoldInputStepper';
import { BoldValue } from './BoldValue';

export const getPrevIndex = (index: number, count: number) => (index - 1 + count) % count;
export const getNextIndex = (index: number, count: number) => (index + 1) % count;

type Props<Value> = BoldInputStepperColors & {
  /** At least one. */
  options: readonly SelectOption<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
  label?: string;
  labelColor?: string;
  color?: string;
  note?: string;
  disabledLeft?: boolean;
  disabledRight?: boolean;
};

/** One of a few options, in large letters. The buttons go round them. */
export const BoldSelect = <Value,>({
  options,
  value,
  onChange,
  label,
  labelColor,
  color,
  note,
  ...stepperProps
}: Props<Value>) => {
  const index = Math.max(
    options.findIndex((option) => option.value === value),
    0,
  );
  const previous = options[getPrevIndex(index, options.length)];
  const next = options[getNextIndex(index, options.length)];
  const choose = (option: SelectOption<Value> | undefined) => () =>
    option && onChange(option.value);
  return (
    <BoldInputStepper
      {...stepperProps}
      color={color}
      leftIconName="chevronLeft"
      rightIconName="chevronRight"
      leftAccessibilityLabel={previous?.label}
      rightAccessibilityLabel={next?.label}
      onLeftPress={choose(previous)}
      onRightPress={choose(next)}
      hideButtons={options.length <= 1}
    >
      <View style={styles.column}>
        <TextPlain text={label} fontSize={13} color={labelColor} style={styles.label} />
        <BoldValue text={options[index]?.label} label={label} color={color} />
        {note ? (
          <TextPlain text={note} fontSize={13} color={labelColor} style={styles.note} />
        ) : null}
      </View>
    </BoldInputStepper>
  );
};

const styles = StyleSheet.create({
  column: { flex: 1, paddingTop: 8 },
  label: { textAlign: 'center', marginBottom: 2 },
  note: { position: 'absolute', left: 0, right: 0, bottom: 6, textAlign: 'center' },
});
