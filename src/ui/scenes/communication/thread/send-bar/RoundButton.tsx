import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import {
  BAR_HEIGHT_PADDING_VERTICAL,
  MESSAGE_MARGIN_RIGHT,
  MESSAGE_MIN_HEIGHT,
  messageBorderRadius,
} from '../messageMeasures';

type Props = Omit<ComponentProps<typeof IconN80Button>, 'name' | 'style'> & {
  side: 'left' | 'right';
  icon: IconN80Name;
  backgroundColor: string;
};

/** Beside the text field. */
export const RoundButton = ({ side, icon, backgroundColor, ...buttonProps }: Props) => (
  <IconN80Button
    {...buttonProps}
    name={icon}
    hitSlop={10}
    style={[styles.button, styles[side], { backgroundColor }]}
  />
);

const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    bottom: BAR_HEIGHT_PADDING_VERTICAL,
    width: MESSAGE_MIN_HEIGHT,
    height: MESSAGE_MIN_HEIGHT,
    borderRadius: messageBorderRadius,
  },
  left: { left: MESSAGE_MARGIN_RIGHT },
  right: { right: MESSAGE_MARGIN_RIGHT },
});
