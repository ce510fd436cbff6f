import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import type { MessageAttachment } from '~/api/types/messages';
import { MessageItem, MessageReceiverItem } from './bubbles/MessageBubbles';
import { MessageItemAlignment, type MessageListItem } from './messageGroups';
import { BAR_MARGIN, MESSAGE_MARGIN_RIGHT, MESSAGE_MAX_WIDTH } from './messageMeasures';

/** From 0 to 1 while the newest message moves into its place. */
export type MessageEntry = {
  horizontal: SharedValue<number>;
  vertical: SharedValue<number>;
  /** The width of its text where it was typed. */
  inputWidth: number;
};

type Props = {
  item: MessageListItem;
  /** Only for the newest message. */
  entry?: MessageEntry;
  onAttachmentPress: (attachment: MessageAttachment) => void;
};

export const MessageRow = ({ item, entry, onAttachmentPress }: Props) => {
  const Bubbles = item.message.createdByMe ? MessageItem : MessageReceiverItem;
  const joinsGroup = item.alignment === MessageItemAlignment.FIRST;
  const motion = useAnimatedStyle(() => {
    const progress = entry ? entry.horizontal.get() : 1;
    const rise = entry ? entry.vertical.get() : 1;
    const start =
      (entry ? entry.inputWidth : 0) - (MESSAGE_MAX_WIDTH + BAR_MARGIN - MESSAGE_MARGIN_RIGHT);
    return {
      opacity: joinsGroup ? progress : 1,
      transform: [
        { translateX: interpolate(progress, [0, 1], [start, 0]) },
        { translateY: interpolate(rise, [0, 1], [80, 0]) },
      ],
    };
  });
  return (
    <Animated.View style={motion}>
      <Bubbles viewModel={item} onAttachmentPress={onAttachmentPress} />
    </Animated.View>
  );
};
