import { Animated, StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { invertedInterpolation } from '~/ui/components/animation/invertedInterpolation';
import { Button } from '~/ui/components/buttons/Button';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';

type Props = {
  completeOnboarding: () => void;
  /** From 0, the next button, to 1, the complete button. */
  animatedValue: Animated.Value;
  onboardingCompleted: boolean;
  nextItemHandler: () => void;
};

const { nextSlide, complete } = obtainFunctionalTestElements(SceneType.ONBAORDING);

export const OnboardingButton = ({
  completeOnboarding,
  animatedValue,
  onboardingCompleted,
  nextItemHandler,
}: Props) => {
  const { labels } = useLabelProvider<'nextButtonText' | 'closeButtontext'>(SceneType.ONBAORDING);
  return (
    <View style={styles.box}>
      <Animated.View
        {...useHiddenLayer(onboardingCompleted, 'box-none')}
        style={[styles.layer, { opacity: animatedValue.interpolate(invertedInterpolation) }]}
      >
        <Button
          title={labels.nextButtonText}
          accessibilityLabel={labels.nextButtonText}
          testID={nextSlide}
          style={styles.button}
          onPress={nextItemHandler}
        />
      </Animated.View>
      <Animated.View
        {...useHiddenLayer(!onboardingCompleted, 'box-none')}
        style={[styles.layer, { opacity: animatedValue }]}
      >
        <Button
          type="submit"
          title={labels.closeButtontext}
          testID={complete}
          style={styles.button}
          onPress={completeOnboarding}
        />
      </Animated.View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: { height: 92 },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  button: { minWidth: 200 },
});
