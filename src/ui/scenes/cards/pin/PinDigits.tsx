import { StyleSheet, View } from 'react-native';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import slotBackground from '../../../../../assets/pictures/char-slot/char-slot-bg.png';

type Props = { digits: readonly string[]; show: boolean };

/** One slot for each digit; nothing but dots is there until they are to be shown. */
export const PinDigits = ({ digits, show }: Props) => (
  <View style={styles.slots}>
    {digits.map((digit, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: equal digits differ only in their position
      <View key={index} style={styles.slot}>
        <ImageInaccessible source={slotBackground} style={styles.background} />
        <TransitionFade show={!show} style={styles.content}>
          <View
            style={[styles.dot, { backgroundColor: colorScheme.foregroundColors.dark.color }]}
          />
        </TransitionFade>
        <FadeGroup show={show} delayIn={index * 100} style={styles.content}>
          <TextPlain text={digit} fontSize={13} selectable={false} />
        </FadeGroup>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  slots: { flexDirection: 'row', justifyContent: 'center' },
  slot: { width: 40, height: 55, marginHorizontal: 5 },
  background: { width: 40, height: 55 },
  content: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
