import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppState } from '~/platform/appState/useAppState';
import { Button } from '~/ui/components/buttons/Button';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { PinDigits } from './PinDigits';

/** Shows the digits for as long as the customer holds the button. */
export const PinView = ({ digits }: { digits: readonly string[] }) => {
  const { labels } = useLabelProvider<'pinDisplayBody' | 'showPinButton' | 'showPinButtonNote'>();
  const { bottom } = useSafeAreaInsets();
  const isInForeground = useAppState().status === 'active';
  const [isHeld, setIsHeld] = useState(false);
  // Nobody tells of a button that is let go while another app is in front.
  if (isHeld && !isInForeground) {
    setIsHeld(false);
  }
  const release = () => setIsHeld(false);
  return (
    <View style={styles.view}>
      <PinDigits digits={digits} show={isHeld} />
      <TextPlain text={labels.pinDisplayBody} style={styles.explanation} />
      <View style={[styles.bottom, { marginBottom: bottom + 20 }]}>
        <Button
          title={labels.showPinButton}
          type="submit"
          icon="eye"
          onPressIn={() => setIsHeld(true)}
          onPressOut={release}
          // Otherwise browsers take a finger that stays for the wish for a menu, and end the press.
          onLongPress={() => undefined}
          onBlur={release}
        />
        <TextPlain text={labels.showPinButtonNote} fontSize={13} style={styles.note} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  view: { flex: 1, paddingTop: 40 },
  explanation: { lineHeight: 20, marginTop: 40, marginHorizontal: 42, textAlign: 'center' },
  bottom: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  note: { marginTop: 20, textAlign: 'center' },
});
