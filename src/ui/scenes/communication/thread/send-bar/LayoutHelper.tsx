import { StyleSheet, View } from 'react-native';
import { useSafeAreaFrame } from 'react-native-safe-area-context';
import { TextComp } from '~/ui/components/text/TextComp';
import { MAX_INPUT_HEIGHT, MESSAGE_FONT_SIZE, MESSAGE_MAX_WIDTH } from '../messageMeasures';

type Props = {
  inputValue: string;
  onWidthChange: (width: number) => void;
};

/** Measures the typed text in a copy that nobody sees: the field doesn't tell how wide its text is. */
export const LayoutHelper = ({ inputValue, onWidthChange }: Props) => {
  const { height } = useSafeAreaFrame();
  return (
    <View aria-hidden style={[styles.place, { top: height }]}>
      <View
        style={styles.text}
        onLayout={({ nativeEvent }) => onWidthChange(nativeEvent.layout.width)}
      >
        <TextComp text={inputValue} fontSize={MESSAGE_FONT_SIZE} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, alignItems: 'flex-start', pointerEvents: 'none' },
  text: {
    maxWidth: MESSAGE_MAX_WIDTH,
    maxHeight: MAX_INPUT_HEIGHT,
    paddingHorizontal: 14,
    paddingVertical: 9,
  },
});
