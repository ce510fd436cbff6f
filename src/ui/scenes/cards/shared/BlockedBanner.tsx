import { StyleSheet, View } from 'react-native';
import { TextComp } from '~/ui/components/text/TextComp';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const repetitions = [0, 1, 2, 3];

/** A band across a drawn card. */
export const BlockedBanner = ({ text }: { text: string }) => (
  <View style={[styles.banner, { backgroundColor: colorScheme.spotColors.orange.color }]}>
    {repetitions.map((index) => (
      <TextComp
        key={index}
        text={text}
        fontSize={9}
        uppercase
        numberOfLines={1}
        aria-hidden={index > 0}
        style={styles.text}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    top: 60,
    left: -50,
    right: -50,
    height: 26,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-evenly',
    transform: [{ rotate: '-15deg' }],
    boxShadow: '0 1px 2px rgba(0, 0, 0, 0.3)',
  },
  text: { letterSpacing: 1 },
});
