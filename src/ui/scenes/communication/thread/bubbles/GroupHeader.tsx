import { StyleSheet, View } from 'react-native';
import type { ThreadMessage } from '~/api/types/messages';
import { getInitialsForName } from '~/ui/components/badges/getInitialsForName';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Txt } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { communicationStyles } from '../communicationStyles';
import type { MessageListItem } from '../messageGroups';
import {
  BAR_MARGIN,
  MESSAGE_MARGIN_RIGHT,
  MESSAGE_MIN_HEIGHT,
  messageBorderRadius,
} from '../messageMeasures';

/** Joins the bubble below it. */
const ReceiverBadge = ({ item }: { item: ThreadMessage }) => (
  <View
    style={[
      styles.badge,
      communicationStyles.shadowMessage,
      { backgroundColor: colorScheme.staticColors.white.color },
    ]}
  >
    <TextPlain
      text={getInitialsForName(item.createdByName)}
      accessibilityRole="image"
      accessibilityLabel={item.createdByName}
      fontWeight="black"
      fontSize={12}
      style={styles.spaced}
    />
  </View>
);

type Props = {
  viewModel: MessageListItem;
  /** The bank's messages have a badge. */
  receiver: boolean;
};

/** Over each group of messages. */
export const GroupHeader = ({ viewModel, receiver }: Props) => (
  <View style={styles.box}>
    <View style={[styles.row, !receiver && styles.right]}>
      {receiver && <ReceiverBadge item={viewModel.message} />}
      <Txt.H2 text={viewModel.date} uppercase={false} style={[styles.spaced, styles.date]} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: { height: MESSAGE_MIN_HEIGHT + 20, justifyContent: 'flex-end' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: MESSAGE_MIN_HEIGHT,
    marginLeft: BAR_MARGIN - MESSAGE_MIN_HEIGHT,
    marginRight: MESSAGE_MARGIN_RIGHT + 10,
  },
  right: { justifyContent: 'flex-end' },
  badge: {
    width: MESSAGE_MIN_HEIGHT,
    height: MESSAGE_MIN_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: messageBorderRadius,
    borderBottomRightRadius: 0,
  },
  spaced: { letterSpacing: 1 },
  date: { marginLeft: 10 },
});
