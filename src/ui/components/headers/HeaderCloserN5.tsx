import { useNavigation } from '@react-navigation/native';
import { StyleSheet, TouchableOpacity, type TouchableOpacityProps, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { closeOverlayButtonId } from '~/core/functionalTestIds';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { useWayOut } from './useWayOut';

type CloserProps = TouchableOpacityProps & {
  color?: string;
  /** Keeps the cross visible over content of any colour that is scrolled beneath it. */
  groundColor?: string;
};

export const HeaderCloserButton = ({ color, groundColor, ...touchableProps }: CloserProps) => {
  const { generalLabels } = useLabelProvider();
  return (
    <NavigationHeaderUI>
      <TouchableOpacity
        accessibilityLabel={generalLabels.accessibilityNavigationCloseButton}
        accessibilityRole="button"
        activeOpacity={ACTIVE_OPACITY}
        style={styles.touchable}
        testID={closeOverlayButtonId}
        {...touchableProps}
      >
        <View style={[styles.ground, { backgroundColor: groundColor }]} />
        <Icon80 name="closeMedium" color={color} />
      </TouchableOpacity>
    </NavigationHeaderUI>
  );
};

/** Closes the whole stack that shows the scene, not the scene alone. */
export const HeaderCloserN5 = ({ onPress, ...closerProps }: CloserProps) => {
  const navigation = useNavigation();
  return (
    <HeaderCloserButton
      {...closerProps}
      onPress={useWayOut(onPress ?? (() => navigation.getParent()?.goBack()))}
    />
  );
};

export const HeaderCloserFade = ({ show, ...closerProps }: CloserProps & { show: boolean }) => (
  <TransitionFade show={show}>
    <HeaderCloserN5 {...closerProps} />
  </TransitionFade>
);

const styles = StyleSheet.create({
  touchable: {
    minWidth: 80,
    height: NAVIGATION_BAR_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ground: { position: 'absolute', width: 32, height: 32, borderRadius: 16 },
});
