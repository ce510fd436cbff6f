import { Icon112 } from '~/ui/components/icons/Icon112';
import type { IconN112Name } from '~/ui/components/icons/IconMapN112';
import { KeyButton, type KeyButtonProps } from './KeyButton';
import { NUM_KEY_HEIGHT } from './numKeyboardSizes';

type Props = Omit<KeyButtonProps, 'children' | 'height'> & { iconName: IconN112Name };

export const KeyButtonIcon = ({ iconName, ...keyProps }: Props) => (
  <KeyButton {...keyProps} height={NUM_KEY_HEIGHT}>
    <Icon112 name={iconName} />
  </KeyButton>
);
