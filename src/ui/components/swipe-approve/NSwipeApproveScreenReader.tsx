/*
 * Offers at most one ordinary button, chosen by the state: the parent's action, the submission
 * that a swipe would make, or the way out after a success. In the remaining states, such as
 * pending, it draws an empty box.
 */
import { StyleSheet, View } from 'react-native';
import { Button } from '~/ui/components/buttons/Button';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SwipeApproveState } from './SwipeApproveState';
import { useClosePaymentLabel } from './useClosePaymentLabel';

type Props = {
  state: SwipeApproveState;
  label: string;
  buttonLabel: string;
  disabled: boolean;
  /**
   * Optional like `onSuccessPress`: without a handler the button is still shown, and a press does
   * nothing.
   */
  onButtonPress?: () => unknown;
  onSuccessPress?: () => unknown;
  /**
   * The parent passes the same function that the end of a swipe calls, so both are counted as one
   * submission.
   */
  onImitateSwipeApprove: () => unknown;
};

/**
 * The states that show a button, and with it the white ground. Keep this in step with the
 * conditions below: a state added only there would get a button without ground.
 */
const buttonStates: readonly SwipeApproveState[] = [
  SwipeApproveState.BUTTON_IDLE,
  SwipeApproveState.SWIPE_IDLE,
  SwipeApproveState.SUCCESS,
];

/** The same submission without a gesture. */
export const NSwipeApproveScreenReader = ({
  state,
  label,
  buttonLabel,
  disabled,
  onButtonPress,
  onSuccessPress,
  onImitateSwipeApprove,
}: Props) => {
  // Read in every state, since a hook may not depend on a condition, though only the success shows
  // it.
  const closeLabel = useClosePaymentLabel();
  const ground = { backgroundColor: colorScheme.staticColors.white.color };
  // Keys keep a press on one button from being released on the next.
  return (
    <View style={[styles.box, buttonStates.includes(state) && ground]}>
      {state === SwipeApproveState.BUTTON_IDLE && (
        <Button
          key={state}
          type="submit"
          title={buttonLabel}
          disabled={disabled}
          onPress={() => onButtonPress?.()}
        />
      )}
      {state === SwipeApproveState.SWIPE_IDLE && (
        <Button
          key={state}
          type="submit"
          title={label}
          disabled={disabled}
          onPress={onImitateSwipeApprove}
        />
      )}
      {state === SwipeApproveState.SUCCESS && (
        <Button key={state} type="submit" title={closeLabel} onPress={() => onSuccessPress?.()} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, paddingTop: 12, paddingHorizontal: 30 },
});
