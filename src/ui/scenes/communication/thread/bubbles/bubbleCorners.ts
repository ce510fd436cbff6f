import type { ThreadMessage } from '~/api/types/messages';
import { MessageItemAlignment } from '../messageGroups';

/** The bank writes on the left, the customer on the right. */
export type Side = 'left' | 'right';

const square = {
  topLeft: { borderTopLeftRadius: 0 },
  topRight: { borderTopRightRadius: 0 },
  bottomLeft: { borderBottomLeftRadius: 0 },
  bottomRight: { borderBottomRightRadius: 0 },
};

const borderStyles = {
  left: {
    [MessageItemAlignment.FIRST]: square.topLeft,
    [MessageItemAlignment.CENTER]: { ...square.topLeft, ...square.bottomLeft },
    [MessageItemAlignment.LAST]: { ...square.topLeft, ...square.bottomLeft },
    [MessageItemAlignment.SINGLE]: square.topLeft,
  },
  right: {
    [MessageItemAlignment.FIRST]: square.topRight,
    [MessageItemAlignment.CENTER]: { ...square.topRight, ...square.bottomRight },
    [MessageItemAlignment.LAST]: square.bottomRight,
    [MessageItemAlignment.SINGLE]: undefined,
  },
};

/** The bubbles of a group are square where they meet, so that it reads as one block. */
export const getBorderStyle = (alignment: MessageItemAlignment, side: Side) =>
  borderStyles[side][alignment];

export const getAttachmentProps = ({ body, attachments }: ThreadMessage, side: Side) => ({
  hasMessage: body.length > 0,
  leadingAttachmentStyle:
    attachments.length > 0
      ? { left: square.bottomLeft, right: square.bottomRight }[side]
      : undefined,
});

/** The last attachment of a group's newest message closes the block. */
export const getAlignmentForAttachments = (
  count: number,
  index: number,
  messageAlignment: MessageItemAlignment,
  hasMessage: boolean,
) => {
  const endsGroup =
    messageAlignment === MessageItemAlignment.SINGLE ||
    messageAlignment === MessageItemAlignment.FIRST;
  if (!endsGroup || index < count - 1) {
    return MessageItemAlignment.CENTER;
  }
  return count === 1 && !hasMessage ? MessageItemAlignment.SINGLE : MessageItemAlignment.FIRST;
};

/** The oldest message of a group stands highest. */
export const renderWithGroupHeader = (alignment: MessageItemAlignment) =>
  alignment === MessageItemAlignment.LAST || alignment === MessageItemAlignment.SINGLE;
