/*
 * Supplies the parts of the colour inputs: a hex text field, selects for a key and for a number,
 * and the section that stacks them under their samples. The fields reach their value by id, so
 * they must be drawn inside a form that has it. Keys go through FieldSelect, which shows the first
 * option for an empty field; numbers go to Select directly.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  type MandatoryFieldConfig,
  ValidationRuleType,
} from '~/content/dataContext/MandatoryFieldConfig';
import { useFormField } from '~/ui/components/form/adapter/useFormField';
import { FieldTextInputValidator } from '~/ui/components/form/fields/FieldTextInputValidator';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ColorBlockLarge } from '../ColorBlock';
import { capitalize } from '../capitalize';
import type { ColorPairRecord } from '../colorPairRecords';
import { FieldSelect } from './FieldSelect';
import { Select } from './Select';

/**
 * Used by both rules, so empty and malformed text give the same message.
 */
const validationErrorLabel = 'Must be a valid HEX number';

/**
 * Accepts # with six or three hex digits in either case: #0D7A6A and #fff pass, 0D7A6A and #FFFF
 * don't.
 */
const colorFieldConfig: MandatoryFieldConfig = {
  label: 'Hex',
  validationRules: [
    {
      type: ValidationRuleType.Regex,
      value: '^#([A-Fa-f0-9]{6}|[A-Fa-f0-9]{3})$',
      priority: 1,
      validationErrorLabel,
    },
    // The app can't be drawn without one of its colours.
    { type: ValidationRuleType.Required, value: true, priority: 2, validationErrorLabel },
  ],
};

/**
 * No rules are needed, since the choice is made from the given keys.
 */
const selectFieldConfig: MandatoryFieldConfig = { label: 'Select', validationRules: [] };

export const ColorField = ({ id }: { id: string }) => (
  <FieldTextInputValidator
    id={id}
    mandatoryFieldConfig={colorFieldConfig}
    autoCapitalize="characters"
    formatInactiveValue={(value) => value.toUpperCase()}
    accessibilityErrorInInputFieldLabel=""
    accessibilityInputFieldInformationLabel=""
  />
);

const SmallLabel = ({ text }: { text: string }) => <TextPlain text={text} fontSize={12} />;

/** Chooses one key of a group of colours. */
export const KeySelect = ({
  id,
  title,
  keys,
}: {
  /**
   * Path of the field in the form's values, such as prime.brandColorKey.
   */
  id: string;
  title: string;
  /**
   * Offered in this order; the first is shown while the field is empty.
   */
  keys: readonly string[];
}) => (
  <View style={styles.select}>
    <SmallLabel text={title} />
    <FieldSelect
      id={id}
      mandatoryFieldConfig={selectFieldConfig}
      options={keys.map((key) => ({ label: capitalize(key), value: key }))}
      sceneTitle={title}
    />
  </View>
);

type ColorSliderProps = { id: string; title: string; options: readonly number[]; width?: number };

/** A number of the surrounding form. One that is not among the options stays until another is chosen. */
export const ColorSlider = ({ id, title, options, width }: ColorSliderProps) => {
  const { value, change } = useFormField<number>(id);
  // A value outside the options is put in front, so that the button can find its label: with
  // options 1 to 99, a stored 0 gives 0, 1, 2 and so on. Comparing with undefined, and not for
  // truth, is what lets that 0 in.
  const numbers = value === undefined || options.includes(value) ? options : [value, ...options];
  return (
    <View style={[styles.select, { width }]}>
      <SmallLabel text={title} />
      <Select
        options={numbers.map((option) => ({ label: String(option), value: option }))}
        value={value}
        onChange={change}
        sceneTitle={title}
      />
    </View>
  );
};

/**
 * Drawn from top to bottom as title, colours, input, select; a part that is left out takes no
 * space.
 */
type ColorInputContainerProps = {
  title?: string;
  colors?: readonly ColorPairRecord[];
  renderInput?: () => ReactNode;
  renderSelect?: () => ReactNode;
};

/**
 * Samples are keyed by name, or by color when they have none, so unnamed ones must differ in
 * colour.
 */
export const ColorInputContainer = ({
  title,
  colors = [],
  renderInput,
  renderSelect,
}: ColorInputContainerProps) => (
  <View style={[styles.section, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
    {title && <TextPlain text={capitalize(title)} fontWeight="bold" />}
    {colors.map((colorPair) => (
      <ColorBlockLarge key={colorPair.name ?? colorPair.color} colorPair={colorPair} />
    ))}
    {renderInput?.()}
    {renderSelect?.()}
  </View>
);

const styles = StyleSheet.create({
  section: {
    gap: 8,
    borderBottomWidth: 8,
    paddingVertical: 15,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  select: { paddingTop: 10, alignItems: 'flex-start' },
});
