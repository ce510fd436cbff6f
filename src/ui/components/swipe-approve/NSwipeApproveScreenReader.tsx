import { StyleSheet, View } from 'react-native';
import { Button } from '~/ui/components/buttons/Button';
import { SwipeApproveState } from './SwipeApproveState';
import { useClosePaymentLabel } from './useClosePaymentLabel';

type Props = {
  state: SwipeApproveState;
  label: string;
  buttonLabel: string;
  disabled: boolean;
  onButtonPress?: () => unknown;
  onSuccessPress?: () => unknown;
  onImitateSwipeApprove: () => unknown;
};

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
  const closeLabel = useClosePaymentLabel();
  // Keys keep a press on one button from being released on the next.
  return (
    <View style={styles.box}>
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

const styles = StyleSheet.create({ box: { paddingHorizontal: 30 } });
