import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableOpacity, View } from 'react-native';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

/** In a browser, pressing the mouse outside an input would take its focus, and this button with it. */
const keepsInputFocus = {
  onMouseDown: (event: { preventDefault: () => void }) => event.preventDefault(),
};

type Props = {
  show: boolean;
  color: string;
  durationIn?: number;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Not for screen readers: they use the clear button of the phone's own input. */
export const ClearButton = ({ show, color, durationIn, onPress, style }: Props) => (
  <View {...keepsInputFocus} aria-hidden style={style}>
    <TransitionFade show={show} durationIn={durationIn} durationOut={100}>
      <TouchableOpacity accessible={false} focusable={false} onPress={onPress} hitSlop={10}>
        <Icon80 name="close" color={color} />
      </TouchableOpacity>
    </TransitionFade>
  </View>
);
