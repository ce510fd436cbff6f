import { Pressable } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import type { PanelConfiguration } from './PanelConfiguration';

type Props = {
  /** The panels before this one, whose headers are seen through it. */
  panels: readonly PanelConfiguration[];
  height: number;
  scrollValue: SharedValue<number>;
  isEnabled: boolean;
  pressPanel: (index: number) => void;
  getHeaderLabel: (key: string) => string;
};

/** Takes the touches for the headers that lie below the current panel. */
export const DelegatedHeaders = ({
  panels,
  height,
  scrollValue,
  isEnabled,
  pressPanel,
  getHeaderLabel,
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  // The headers stay while the panel scrolls. A screen reader would lose them that way.
  const stickyStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: isScreenReaderEnabled ? 0 : scrollValue.get() }],
  }));
  return (
    <Animated.View aria-hidden={!isEnabled} style={[{ height }, stickyStyle]}>
      {panels.map(({ key, headerHeight }, index) => (
        <Pressable
          key={key}
          testID={isEnabled ? `goTo${key}PanelButton` : undefined}
          accessibilityRole="button"
          accessibilityLabel={getHeaderLabel(key)}
          disabled={!isEnabled}
          onPress={() => pressPanel(index)}
          style={{ height: headerHeight }}
        />
      ))}
    </Animated.View>
  );
};
