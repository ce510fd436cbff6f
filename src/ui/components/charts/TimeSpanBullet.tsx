/*
 * Draws one round button for a time span, with a ring and bold label when marked and a spinner
 * while its data loads. The mark stays on the former choice until loading ends, then passes to the
 * new one. Both layers lie over the whole bullet and fade, so neither shifts the label.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Spinner } from '~/ui/components/loading/Spinner';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SpinnerAnimations } from '~/ui/components/theme/spinnerColorings';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';

export const TIME_SPAN_BULLET_HEIGHT = 40;

type Props = {
  label: string;
  color: string;
  activeColor: string;
  active: boolean;
  /** It was the chosen one before the last press. */
  wasActive: boolean;
  fetching: boolean;
  disabled: boolean;
  onPress: () => void;
};

export const TimeSpanBullet = ({
  label,
  color,
  activeColor,
  active,
  wasActive,
  fetching,
  disabled,
  onPress,
}: Props) => {
  // After going from Day to Week, Day is held during loading: it keeps ring and colour while Week
  // spins. Before the first press no bullet was active earlier, so none is marked while loading.
  const isHeld = fetching && wasActive;
  // Once loading ends only `active` counts, and the ring moves from Day to Week.
  const isMarked = (active && !fetching) || isHeld;
  const isLoading = active && fetching;
  const ownColor = isMarked ? activeColor : color;
  // Screen readers hear the new choice as selected at once, though the ring still waits. Of the
  // disabled bullets, the held one alone keeps its full opacity.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={label}
      {...toAriaState({ selected: active })}
      activeOpacity={ACTIVE_OPACITY}
      disabled={disabled}
      onPress={onPress}
      style={{ opacity: disabled && !isHeld ? 0.5 : 1 }}
    >
      <View style={styles.bullet}>
        <TransitionFade
          show={isMarked}
          durationIn={100}
          durationOut={100}
          style={[styles.layer, styles.ring, { borderColor: ownColor }]}
        />
        <TransitionFade show={isLoading} durationIn={100} durationOut={200} style={styles.layer}>
          {isLoading && (
            <Spinner type={SpinnerAnimations.SECONDARY_SPINNER} style={{ opacity: 0.7 }} />
          )}
        </TransitionFade>
        <TextPlain
          text={label}
          fontSize={13}
          fontWeight={isMarked ? 'black' : 'normal'}
          color={ownColor}
          adjustsFontSizeToFit
          numberOfLines={1}
        />
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  bullet: {
    width: TIME_SPAN_BULLET_HEIGHT,
    height: TIME_SPAN_BULLET_HEIGHT,
    alignItems: 'center',
    justifyContent: 'center',
  },
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  ring: { borderRadius: TIME_SPAN_BULLET_HEIGHT / 2, borderWidth: 1.5 },
});
