import { StyleSheet } from 'react-native';
import { toKeyShortcuts } from '~/ui/components/accessibility/toKeyShortcuts';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { KeyButton, type KeyButtonProps } from './KeyButton';
import { NUM_KEY_FONT_SIZE, NUM_KEY_HEIGHT } from './numKeyboardSizes';
import { useLocaleSeparators } from './useLocaleSeparators';

type Props = Omit<KeyButtonProps, 'onPress' | 'children' | 'height'> & {
  onPress: (decimalSeparator: string) => void;
  color?: string;
};

export const KeyButtonPunctuation = ({ onPress, color, ...keyProps }: Props) => {
  const { decimalSeparator } = useLocaleSeparators();
  return (
    <KeyButton
      {...keyProps}
      {...toKeyShortcuts(',', '.')}
      height={NUM_KEY_HEIGHT}
      onPress={() => onPress(decimalSeparator)}
    >
      <TextPlain
        text={decimalSeparator}
        fontSize={NUM_KEY_FONT_SIZE}
        color={color}
        numberOfLines={1}
        accessibilityRole={undefined}
        style={styles.separator}
      />
    </KeyButton>
  );
};

const styles = StyleSheet.create({ separator: { paddingBottom: 10 } });
