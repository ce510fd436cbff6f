import { toKeyShortcuts } from '~/ui/components/accessibility/toKeyShortcuts';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { KeyButton, type KeyButtonProps } from './KeyButton';
import { NUM_KEY_FONT_SIZE } from './numKeyboardSizes';

type Props = Omit<KeyButtonProps, 'onPress' | 'children'> & {
  value: string;
  /** `time` is that of the touch, in milliseconds. */
  onPress: (value: string, time: number) => void;
  color?: string;
};

export const NumKeyButton = ({ value, onPress, color, ...keyProps }: Props) => (
  <KeyButton
    {...keyProps}
    {...toKeyShortcuts(value)}
    onPress={({ timeStamp }) => onPress(value, timeStamp)}
  >
    <TextPlain
      text={value}
      fontSize={NUM_KEY_FONT_SIZE}
      color={color}
      accessibilityRole={undefined}
    />
  </KeyButton>
);
