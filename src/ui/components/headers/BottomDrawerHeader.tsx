import { type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon112 } from '~/ui/components/icons/Icon112';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { HUB_SPOKE_HEADER_HEIGHT } from './navigationSizes';

export type BottomDrawerHeaderProps = {
  title?: string;
  onCloseButtonPress?: () => void;
  closeButtonLabel?: string;
  /** For a sheet that has another button to close it, for those who listen. */
  isCloserSilent?: boolean;
  noBorder?: boolean;
  headerStyle?: StyleProp<ViewStyle>;
  disableNavigation?: boolean;
  colorSwatchForeground?: ColorSwatchForeground;
  accessibilityHint?: string;
  titleAccessibilityLabel?: string;
  showNavigation?: boolean;
};

/** The title bar of a sheet that rises from below. */
export const BottomDrawerHeader = ({
  title,
  onCloseButtonPress,
  closeButtonLabel,
  isCloserSilent = false,
  noBorder,
  headerStyle,
  disableNavigation,
  colorSwatchForeground = colorScheme.foregroundColors.dark,
  accessibilityHint,
  titleAccessibilityLabel,
  showNavigation = true,
}: BottomDrawerHeaderProps) => (
  <View
    style={[
      styles.bar,
      { borderBottomWidth: noBorder ? 0 : 1, borderColor: colorSwatchForeground.shade2 },
      headerStyle,
    ]}
  >
    {title ? (
      <View pointerEvents="none">
        <TextBrand
          fontSizeName="rabbit"
          color={colorSwatchForeground.color}
          text={title}
          numberOfLines={1}
          adjustsFontSizeToFit
          accessibilityHint={accessibilityHint}
          accessibilityLabel={titleAccessibilityLabel}
        />
      </View>
    ) : null}
    <TouchableOpacity
      style={styles.closer}
      activeOpacity={ACTIVE_OPACITY}
      disabled={disableNavigation || !showNavigation}
      onPress={onCloseButtonPress}
      accessible={!isCloserSilent}
      aria-hidden={isCloserSilent}
      accessibilityRole="button"
      accessibilityLabel={closeButtonLabel}
    >
      <TransitionFade show={showNavigation}>
        <Icon112 name="arrowDown" color={colorSwatchForeground.color} />
      </TransitionFade>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  bar: { height: HUB_SPOKE_HEADER_HEIGHT, justifyContent: 'center', paddingHorizontal: 60 },
  closer: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 0,
    width: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
