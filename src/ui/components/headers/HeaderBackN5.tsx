import { StyleSheet, TouchableOpacity, type TouchableOpacityProps } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { NavigationHeaderUI } from './NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT, NAVIGATION_BUTTON_CONTAINER_WIDTH } from './navigationSizes';
import { useWayOut } from './useWayOut';

type HeaderBackProps = TouchableOpacityProps & { color?: string };

/** The back button of the navigation bars. */
export const HeaderBackN5 = ({
  color,
  disabled = false,
  onPress,
  ...touchableProps
}: HeaderBackProps) => {
  const { generalLabels } = useLabelProvider();
  return (
    <NavigationHeaderUI style={styles.slot}>
      <TouchableOpacity
        accessible
        accessibilityRole="button"
        accessibilityLabel={generalLabels.accessibilityNavigationBackButton}
        activeOpacity={ACTIVE_OPACITY}
        disabled={disabled}
        style={styles.touchable}
        {...touchableProps}
        onPress={useWayOut(onPress)}
      >
        <Icon80 name="chevronLeft" color={color} />
      </TouchableOpacity>
    </NavigationHeaderUI>
  );
};

export const HeaderBackButtonFade = ({
  active,
  ...backProps
}: HeaderBackProps & { active: boolean }) => (
  <TransitionFade show={active}>
    <HeaderBackN5 {...backProps} />
  </TransitionFade>
);

const styles = StyleSheet.create({
  slot: { flex: 1 },
  touchable: {
    width: NAVIGATION_BUTTON_CONTAINER_WIDTH,
    height: NAVIGATION_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
