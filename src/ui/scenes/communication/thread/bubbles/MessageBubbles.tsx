import { StyleSheet, View } from 'react-native';
import type { MessageAttachment } from '~/api/types/messages';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { MessageListItem } from '../messageGroups';
import { MESSAGE_FONT_SIZE, MESSAGE_MARGIN_LEFT, MESSAGE_MARGIN_RIGHT } from '../messageMeasures';
import { Attachments } from './Attachments';
import {
  getAttachmentProps,
  getBorderStyle,
  renderWithGroupHeader,
  type Side,
} from './bubbleCorners';
import { bubbleStyles, getBubbleColors } from './bubbleStyles';
import { GroupHeader } from './GroupHeader';

type Props = {
  viewModel: MessageListItem;
  onAttachmentPress: (attachment: MessageAttachment) => void;
};

const MessageBubbles = ({ viewModel, onAttachmentPress, side }: Props & { side: Side }) => {
  const { message, alignment } = viewModel;
  const { hasMessage, leadingAttachmentStyle } = getAttachmentProps(message, side);
  const { color, backgroundColor } = getBubbleColors(side);
  return (
    <View>
      {renderWithGroupHeader(alignment) && (
        <GroupHeader viewModel={viewModel} receiver={side === 'left'} />
      )}
      <View style={side === 'left' ? styles.left : styles.right}>
        {hasMessage && (
          <View
            style={[
              bubbleStyles.bubble,
              { backgroundColor },
              getBorderStyle(alignment, side),
              leadingAttachmentStyle,
            ]}
          >
            <TextPlain text={message.body} fontSize={MESSAGE_FONT_SIZE} color={color} />
          </View>
        )}
        <Attachments
          attachments={message.attachments}
          messageAlignment={alignment}
          hasMessage={hasMessage}
          side={side}
          onPress={onAttachmentPress}
        />
      </View>
    </View>
  );
};

/** What the customer has written. */
export const MessageItem = (props: Props) => <MessageBubbles {...props} side="right" />;

/** What the bank has written. */
export const MessageReceiverItem = (props: Props) => <MessageBubbles {...props} side="left" />;

const styles = StyleSheet.create({
  left: { alignItems: 'flex-start', marginLeft: MESSAGE_MARGIN_LEFT },
  right: { alignItems: 'flex-end', marginRight: MESSAGE_MARGIN_RIGHT },
});
