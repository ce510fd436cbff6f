import { useEffect, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppState } from '~/platform/appState/useAppState';
import { screenReader } from '~/platform/screenReader/screenReader';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { Button } from '~/ui/components/buttons/Button';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { PinDigits } from './PinDigits';

/** Milliseconds for which the digits stay after a press that can't be held. */
const TOLD_TIME = 8000;

/** Browsers don't tell of a screen reader, but of a press that came from neither a finger nor a mouse. */
const isPressedWithoutPointer = ({ nativeEvent }: GestureResponderEvent) =>
  'detail' in nativeEvent && nativeEvent.detail === 0;

/**
 * Shows the digits for as long as the customer holds the button. A screen reader can only press it: then
 * it says them, and they stay for a while.
 */
export const PinView = ({ digits }: { digits: readonly string[] }) => {
  const { labels } = useLabelProvider<'pinDisplayBody' | 'showPinButton' | 'showPinButtonNote'>();
  const { bottom } = useSafeAreaInsets();
  const isInForeground = useAppState().status === 'active';
  const [isHeld, setIsHeld] = useState(false);
  const [isTold, setIsTold] = useState(false);
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  // Nobody tells of a button that is let go while another app is in front.
  if ((isHeld || isTold) && !isInForeground) {
    setIsHeld(false);
    setIsTold(false);
  }
  useEffect(() => {
    if (!isTold) {
      return;
    }
    const timer = setTimeout(() => setIsTold(false), TOLD_TIME);
    return () => clearTimeout(timer);
  }, [isTold]);
  const tell = (event: GestureResponderEvent) => {
    if (isScreenReaderEnabled || isPressedWithoutPointer(event)) {
      setIsTold(true);
      screenReader.announce(digits.join(' '));
    }
  };
  const release = () => setIsHeld(false);
  return (
    <View style={styles.view}>
      <PinDigits digits={digits} show={isHeld || isTold} />
      <TextPlain text={labels.pinDisplayBody} style={styles.explanation} />
      <View style={[styles.bottom, { marginBottom: bottom + 20 }]}>
        <Button
          title={labels.showPinButton}
          type="submit"
          icon="eye"
          onPressIn={() => setIsHeld(true)}
          onPressOut={release}
          onPress={tell}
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
