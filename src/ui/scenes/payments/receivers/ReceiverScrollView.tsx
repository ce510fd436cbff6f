import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Receiver } from '~/api/types/receivers';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ReceiverUserBox } from './ReceiverUserBox';
import { userBoxStyles } from './UserBox';

type Props = {
  receivers: readonly Receiver[];
  onReceiverPress: (receiver: Receiver) => unknown;
  onShowAllButtonPress: () => unknown;
  showAllLabel: string;
};

/** A strip of receivers that ends with the way to all of them. */
export const ReceiverScrollView = ({
  receivers,
  onReceiverPress,
  onShowAllButtonPress,
  showAllLabel,
}: Props) => (
  <View style={styles.band}>
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      decelerationRate="fast"
      contentContainerStyle={styles.row}
    >
      {receivers.map((receiver, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: nothing in a tile outlives its receiver
        <ReceiverUserBox key={index} receiver={receiver} onPress={onReceiverPress} />
      ))}
      <TouchableOpacity
        accessibilityRole="button"
        onPress={useSinglePress(onShowAllButtonPress)}
        style={[userBoxStyles.container, { backgroundColor: colorScheme.staticColors.white.color }]}
      >
        <TextPlain
          text={showAllLabel}
          fontSize={13}
          color={colorScheme.actionColors.action.bg.color}
        />
      </TouchableOpacity>
    </ScrollView>
  </View>
);

const styles = StyleSheet.create({
  band: { height: 200 },
  row: { alignItems: 'center', gap: 10, paddingHorizontal: 10 },
});
