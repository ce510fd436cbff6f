import { Animated, StyleSheet, View } from 'react-native';
import { deviceWidthFork } from '~/base/config/deviceInfo';
import { DeleteKeyButton } from '~/ui/components/amount-input/DeleteKeyButton';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { CharSlot } from './CharSlot';
import { getCharSlotStatus } from './charSlotRules';
import { PinInputStatus } from './pinInputStatus';
import { useShake } from './useShake';

type Props = {
  /** The digits typed so far. */
  values: readonly string[] | undefined;
  pinCompleteLength: number;
  status: PinInputStatus;
  /** Marks the next dot to fill. */
  focus: boolean;
  onDeleteKeyPress: () => void;
  /** Called with the status that has been shown to its end; with "Success" once for each dot. */
  onAnimationComplete: (status: PinInputStatus) => void;
  failedDelay?: number;
  showDeleteKeyFromToRange?: readonly [from: number, to: number];
  testID?: string;
};

/** A row of dots that fill as a PIN is typed. The screen keeps the digits. */
export const PinInput = ({
  values,
  pinCompleteLength,
  status,
  focus,
  onDeleteKeyPress,
  onAnimationComplete,
  failedDelay = 0,
  showDeleteKeyFromToRange: [from, to] = [1, pinCompleteLength - 1],
  testID,
}: Props) => {
  const completeAnimation = () => onAnimationComplete(status);
  const translateX = useShake(status, failedDelay, completeAnimation);
  const length = values?.length ?? 0;
  const isDeleteKeyShown = status !== PinInputStatus.HIDDEN && length >= from && length <= to;
  return (
    <View style={styles.input} testID={testID}>
      <Animated.View style={[styles.row, { transform: [{ translateX }, { scale }] }]}>
        {Array.from({ length: pinCompleteLength }, (_, index) => (
          <CharSlot
            // biome-ignore lint/suspicious/noArrayIndexKey: a dot is its position
            key={index}
            index={index}
            totalCharSlots={pinCompleteLength}
            status={getCharSlotStatus({ index, values, focus, status })}
            onAnimationComplete={completeAnimation}
          />
        ))}
      </Animated.View>
      <TransitionFade show={isDeleteKeyShown} durationIn={600} style={styles.deleteKey}>
        <DeleteKeyButton
          testID="deleteKeyButton"
          disabled={!isDeleteKeyShown}
          onPress={onDeleteKeyPress}
        />
      </TransitionFade>
    </View>
  );
};

const scale = deviceWidthFork(0.8, 1);

const styles = StyleSheet.create({
  input: { alignSelf: 'stretch' },
  row: { flexDirection: 'row', justifyContent: 'center' },
  deleteKey: { position: 'absolute', top: 6, right: 30 },
});
