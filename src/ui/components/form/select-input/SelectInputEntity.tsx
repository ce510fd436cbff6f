import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import type { SelectOption } from '~/content/dataContext/MandatoryFieldConfig';
import { toSpokenValue } from '~/ui/components/accessibility/toSpokenValue';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextComp } from '~/ui/components/text/TextComp';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { InputEntityFooter, InputEntityInformationError } from '../text-input/InputEntityFooter';
import { InputLabelEntity } from '../text-input/InputLabelEntity';
import {
  INPUT_ENTITY_DISABLED_OPACITY,
  INPUT_ENTITY_HEIGHT,
  INPUT_ENTITY_MARGIN,
  NORMAL_INPUT_PADDING,
  SMALL_INPUT_PADDING,
} from '../text-input/inputEntitySizes';
import { useTextInputEntityColors } from '../text-input/useTextInputEntityColors';
import { findOption, useSelectScene } from './useSelectScene';

export type SelectInputEntityProps<Value> = {
  options: readonly SelectOption<Value>[];
  value?: Value;
  onChange?: (value: Value) => void;
  /** Of the screen on which the choice is made. */
  sceneTitle?: string;
  label?: string;
  required?: boolean;
  placeholder?: string;
  colorPairBrandVariation?: ColorPair;
  disabled?: boolean;
  error?: string;
  hideErrorMessage?: boolean;
  informationText?: string;
  hideInformationText?: boolean;
  /** The box and its footer alone, without label and margins. */
  simpleInput?: boolean;
  hideIcon?: boolean;
  smallInputPadding?: boolean;
  textPrefixRender?: (props: { color: string }) => ReactNode;
  style?: StyleProp<ViewStyle>;
};

/** Looks like a text field, and opens a screen with the choices. */
export const SelectInputEntity = <Value,>({
  options,
  value,
  onChange,
  sceneTitle,
  label,
  required = false,
  placeholder,
  colorPairBrandVariation,
  disabled = false,
  error,
  hideErrorMessage,
  informationText,
  hideInformationText,
  simpleInput = false,
  hideIcon = false,
  smallInputPadding = false,
  textPrefixRender,
  style,
}: SelectInputEntityProps<Value>) => {
  const openSelectScene = useSelectScene();
  const colors = useTextInputEntityColors(colorPairBrandVariation);
  const { color } = colors.colorSwatchForeground;
  const chosen = findOption(options, value);

  const choose = useSinglePress(() =>
    openSelectScene(
      {
        options,
        value,
        onChange,
        colorPairBrandVariation: colorPairBrandVariation ?? colorScheme.mutedColors.mute1,
      },
      sceneTitle,
    ),
  );

  return (
    <View style={[!simpleInput && styles.margin, style]}>
      {!simpleInput && (
        <InputLabelEntity
          label={label}
          required={required}
          colorSwatchForeground={colors.colorSwatchForeground}
        />
      )}
      <TouchableOpacity
        accessibilityRole="button"
        {...toSpokenValue(label, { text: chosen?.label ?? placeholder })}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        disabled={disabled}
        onPress={choose}
        style={[
          styles.box,
          {
            borderColor: colors.borderColor,
            backgroundColor: disabled ? 'transparent' : colors.backgroundColor,
            paddingHorizontal: smallInputPadding ? SMALL_INPUT_PADDING : NORMAL_INPUT_PADDING,
          },
        ]}
      >
        <View style={[styles.row, disabled && styles.disabled]}>
          {textPrefixRender?.({ color })}
          <TextComp
            text={chosen ? chosen.label : placeholder}
            color={chosen ? color : colors.placeholderTextColor}
            numberOfLines={1}
            accessibilityRole={undefined}
            style={styles.text}
          />
          {!hideIcon && <Icon80 name="chevronDown" color={color} />}
        </View>
      </TouchableOpacity>
      <InputEntityFooter>
        <InputEntityInformationError
          error={error}
          hideErrorMessage={hideErrorMessage}
          informationText={informationText}
          hideInformationText={hideInformationText}
          errorColor={colors.errorColor}
          color={colors.color}
        />
      </InputEntityFooter>
    </View>
  );
};

const styles = StyleSheet.create({
  margin: { paddingHorizontal: INPUT_ENTITY_MARGIN },
  box: { borderWidth: 1, borderRadius: 12 },
  row: { flexDirection: 'row', alignItems: 'center', height: INPUT_ENTITY_HEIGHT },
  disabled: { opacity: INPUT_ENTITY_DISABLED_OPACITY },
  text: { flex: 1 },
});
