import { TextPlain } from '~/ui/components/text/TextPlain';
import { KeyButton, type KeyButtonProps } from './KeyButton';
import { NUM_KEY_FONT_SIZE } from './numKeyboardSizes';

type Props = Omit<KeyButtonProps, 'onPress' | 'children'> & {
  value: string;
  onPress: (value: string) => void;
  color?: string;
};

export const NumKeyButton = ({ value, onPress, color, ...keyProps }: Props) => (
  <KeyButton {...keyProps} onPress={() => onPress(value)}>
    <TextPlain
      text={value}
      fontSize={NUM_KEY_FONT_SIZE}
      color={color}
      accessibilityRole={undefined}
    />
  </KeyButton>
);
