import { StyleSheet } from 'react-native';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { communicationStyles } from '../communicationStyles';
import { MESSAGE_MAX_WIDTH, MESSAGE_MIN_HEIGHT, messageBorderRadius } from '../messageMeasures';
import type { Side } from './bubbleCorners';

export const bubbleStyles = StyleSheet.create({
  bubble: {
    ...communicationStyles.shadowMessage,
    maxWidth: MESSAGE_MAX_WIDTH,
    minHeight: MESSAGE_MIN_HEIGHT,
    justifyContent: 'center',
    paddingHorizontal: 14,
    paddingVertical: 8,
    marginTop: 2,
    borderRadius: messageBorderRadius,
  },
});

export const getBubbleColors = (side: Side) => {
  const { action } = colorScheme.actionColors;
  return side === 'right'
    ? { color: action.fg.color, backgroundColor: action.bg.color }
    : {
        color: colorScheme.foregroundColors.dark.color,
        backgroundColor: colorScheme.staticColors.white.color,
      };
};
