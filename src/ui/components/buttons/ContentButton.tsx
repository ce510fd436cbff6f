import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ACTIVE_OPACITY_SUBTLE } from './touchOpacities';
import { useSinglePress } from './useSinglePress';

export const ContentType = { TEXT: 'Text', NUMBER: 'Number' } as const;
export type ContentType = (typeof ContentType)[keyof typeof ContentType];

type Props = {
  placeholder?: string;
  content?: string | number;
  /** A text that is too long is cut; a number never is. */
  contentType?: ContentType;
  disabled?: boolean;
  onPress?: () => unknown;
  style?: StyleProp<ViewStyle>;
  testID?: string;
};

/** Asks for a choice, and then shows it. */
export const ContentButton = ({
  placeholder,
  content,
  contentType,
  disabled = false,
  onPress,
  style,
  testID,
}: Props) => {
  const { bg, fg } = colorScheme.actionColors.action;
  const textProps = {
    fontSize: 13,
    fontWeight: 'bold',
    numberOfLines: 1,
    accessibilityRole: undefined,
  } as const;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY_SUBTLE}
      disabled={disabled}
      onPress={useSinglePress(onPress)}
      style={[styles.touchable, style]}
      testID={testID}
    >
      <View
        style={[
          styles.pill,
          { borderColor: bg.color },
          !content && { backgroundColor: bg.color },
          disabled && styles.disabled,
        ]}
      >
        {!content && <TextPlain {...textProps} text={placeholder} color={fg.color} />}
        {!!content && contentType && (
          <TextPlain
            {...textProps}
            text={content}
            color={colorScheme.foregroundColors.dark.color}
            ellipsizeMode={contentType === ContentType.TEXT ? 'tail' : undefined}
          />
        )}
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  touchable: { height: 40 },
  pill: {
    flex: 1,
    paddingHorizontal: 26,
    borderRadius: 20,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disabled: { opacity: 0.5 },
});
