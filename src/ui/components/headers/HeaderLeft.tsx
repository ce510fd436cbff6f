import { StyleSheet, View } from 'react-native';
import { CrossFader } from '~/ui/components/animation/CrossFader';
import { HeaderBackN5 } from './HeaderBackN5';
import { NAVIGATION_BAR_HEIGHT } from './navigationSizes';

type Props = {
  /** While entries of the screen's list are being selected. */
  activeHeader: boolean;
  onPress: () => void;
  activeColor?: string;
  deactiveColor?: string;
};

/** The back button over a large scroll header. */
export const HeaderLeft = ({ activeHeader, onPress, activeColor, deactiveColor }: Props) => (
  <View style={styles.slot}>
    <View style={styles.area}>
      <CrossFader
        toggle={activeHeader}
        style={StyleSheet.absoluteFill}
        animationProps={{ durationIn: 100, durationOut: 100 }}
        renderSlotA={() => <HeaderBackN5 color={activeColor} onPress={onPress} />}
        renderSlotB={() => <HeaderBackN5 color={deactiveColor} onPress={onPress} />}
      />
    </View>
  </View>
);

const styles = StyleSheet.create({
  slot: { flex: 1 },
  area: { width: 60, height: NAVIGATION_BAR_HEIGHT },
});
