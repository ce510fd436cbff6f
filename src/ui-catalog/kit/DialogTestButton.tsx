/*
 * Shows one sample dialog as a numbered button, with the text of its last answer below. It holds
 * no state: the press goes up through onPress, and the answer comes back down as dismissMessage in
 * the sample. An absent or empty message draws no text at all.
 */
import { StyleSheet, View } from 'react-native';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { DialogSample } from './dialogSamples';

/**
 * The options are unknown since this row reads just the title and the message, so samples of
 * modals, alerts and action sheets all fit.
 */
type Props = { button: DialogSample<unknown>; index: number; onPress: () => void };

/** Raises a sample dialog, and tells how it was answered. */
export const DialogTestButton = ({
  button: { buttonTitle, dismissMessage },
  index,
  onPress,
}: Props) => (
  <View style={[styles.box, { borderColor: colorScheme.foregroundColors.dark.shade2 }]}>
    <View style={styles.row}>
      <TextPlain text={`${index}) `} fontSize={14} style={styles.text} />
      <ButtonShy
        type="action"
        title={buttonTitle}
        onPress={() => {
          // Without its promise: the button can be pressed again while its dialog is open.
          onPress();
        }}
        paddingHorizontal={0}
        wrapperStyle={styles.button}
      />
    </View>
    {dismissMessage ? <TextPlain text={dismissMessage} fontSize={13} style={styles.text} /> : null}
  </View>
);

/**
 * React Native does not shrink children by default; flexShrink lets a long button title give way
 * beside its number.
 */
const styles = StyleSheet.create({
  box: { borderBottomWidth: 1, paddingVertical: 6, paddingHorizontal: 10 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  button: { flexShrink: 1 },
  text: { textAlign: 'center' },
});
