import { StyleSheet, TouchableOpacity } from 'react-native';
import type { MessageAttachment } from '~/api/types/messages';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { MessageItemAlignment } from '../messageGroups';
import { MESSAGE_FONT_SIZE } from '../messageMeasures';
import { getAlignmentForAttachments, getBorderStyle, type Side } from './bubbleCorners';
import { bubbleStyles, getBubbleColors } from './bubbleStyles';

type ItemProps = {
  attachment: MessageAttachment;
  alignment: MessageItemAlignment;
  side: Side;
  onPress: (attachment: MessageAttachment) => void;
};

const AttachmentItem = ({ attachment, alignment, side, onPress }: ItemProps) => {
  const { color, backgroundColor } = getBubbleColors(side);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={ACTIVE_OPACITY}
      onPress={useSinglePress(() => onPress(attachment))}
      style={[
        bubbleStyles.bubble,
        styles.row,
        { backgroundColor },
        getBorderStyle(alignment, side),
      ]}
    >
      <Icon80 name="clips" color={color} />
      <TextPlain
        text={attachment.filename}
        fontSize={MESSAGE_FONT_SIZE}
        color={color}
        accessibilityRole={undefined}
        style={styles.name}
      />
    </TouchableOpacity>
  );
};

type Props = {
  attachments: readonly MessageAttachment[];
  messageAlignment: MessageItemAlignment;
  /** Whether there is a text above them. */
  hasMessage: boolean;
  side: Side;
  onPress: (attachment: MessageAttachment) => void;
};

export const Attachments = ({ attachments, messageAlignment, hasMessage, side, onPress }: Props) =>
  attachments.map((attachment, index) => (
    <AttachmentItem
      key={attachment.attachmentKey}
      attachment={attachment}
      alignment={getAlignmentForAttachments(
        attachments.length,
        index,
        messageAlignment,
        hasMessage,
      )}
      side={side}
      onPress={onPress}
    />
  ));

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  name: { flexShrink: 1, marginLeft: 6 },
});
