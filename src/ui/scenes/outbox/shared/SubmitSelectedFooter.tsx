import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { springConfig } from '~/ui/components/animation/springConfig';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';

const DISTANCE = 100;

type Props = {
  /** Something is selected. */
  show: boolean;
  submitLabel: string;
  onSubmit: () => void;
  /** Selects everything, or nothing; left out where that makes no sense. */
  toggleAll?: { label: string; onPress: () => void };
  paddingVertical?: number;
};

/**
 * Floats over the end of a list whose entries can be selected. Who listens gets it below the list: a double
 * tap of an iPhone's screen reader on an entry would press a button that lies over it.
 */
export const SubmitSelectedFooter = ({
  show,
  submitLabel,
  onSubmit,
  toggleAll,
  paddingVertical = 20,
}: Props) => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const isBelow = isScreenReaderEnabled && (show || Boolean(toggleAll));
  const shown = useSharedValue(show ? 1 : 0);
  useEffect(() => {
    shown.set(withSpring(show ? 1 : 0, springConfig()));
  }, [shown, show]);
  const slide = useAnimatedStyle(() => ({
    opacity: shown.get(),
    transform: [{ translateY: DISTANCE * (1 - shown.get()) }],
  }));
  return (
    <View style={[styles.footer, !isBelow && styles.floating, { paddingVertical }]}>
      {toggleAll && (
        <ButtonPlain title={toggleAll.label} type="light" elevated onPress={toggleAll.onPress} />
      )}
      <Animated.View style={[styles.submit, slide]}>
        <View {...useHiddenLayer(!show)}>
          <ButtonPlain title={submitLabel} type="action" elevated onPress={onSubmit} />
        </View>
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  footer: {
    flexDirection: 'row',
    paddingHorizontal: 20,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  floating: { position: 'absolute', left: 0, right: 0, bottom: 0 },
  submit: { marginLeft: 'auto' },
});
