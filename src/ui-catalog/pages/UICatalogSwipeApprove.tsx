/*
 * Steps NSwipeApprove through its states by hand, next to a simulated submit. The current state
 * selects an entry in nextStates, and each follower listed there becomes a button that sets it. A
 * completed swipe or a press on the control's own button calls submit, which moves the state to
 * PENDING after a delay; from there the user picks the outcome. Through onBlockUI the control can
 * disable the state buttons.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { assertExists } from '~/base/assertExists';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { NSwipeApprove } from '~/ui/components/swipe-approve/NSwipeApprove';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TextPlain } from '~/ui/components/text/TextPlain';

const { UNDETERMINED, SWIPE_IDLE, BUTTON_IDLE, PENDING, SUCCESS } = SwipeApproveState;

/**
 * Followers offered for each state: in PENDING the buttons are SUCCESS, SWIPE_IDLE and
 * BUTTON_IDLE. The type is Partial, so the compiler does not demand an entry per state, yet each
 * state reachable here needs one because the render asserts that the lookup exists.
 */
const nextStates: Partial<Record<SwipeApproveState, readonly SwipeApproveState[]>> = {
  [SWIPE_IDLE]: [BUTTON_IDLE, UNDETERMINED],
  [PENDING]: [SUCCESS, SWIPE_IDLE, BUTTON_IDLE],
  [SUCCESS]: [UNDETERMINED, SWIPE_IDLE],
  [UNDETERMINED]: [SWIPE_IDLE, BUTTON_IDLE],
  [BUTTON_IDLE]: [SWIPE_IDLE, PENDING, UNDETERMINED],
};

const SUBMIT_DELAY = 500;

export const UICatalogSwipeApprove = () => {
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const [state, setState] = useState<SwipeApproveState>(UNDETERMINED);
  const [isBlocked, setIsBlocked] = useState(false);
  const [isDisabled, setIsDisabled] = useState(false);

  // Kept in a ref because the timer id must survive re-renders without causing one.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Reads timer.current at unmount rather than at mount, so it cancels the latest pending submit;
  // clearing undefined has no effect.
  useEffect(() => () => clearTimeout(timer.current), []);
  // Clearing first leaves a single pending timer: a second call 200 ms after the first moves the
  // change to PENDING to 700 ms after the first.
  const submit = () => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setState(PENDING), SUBMIT_DELAY);
  };

  return (
    <SceneBackground navHeaderTop>
      <View style={styles.page}>
        <TextPlain text={state} fontSize={13} fontWeight="bold" style={styles.text} />
        <TextPlain text={isDisabled ? 'disabled' : 'enabled'} fontSize={13} style={styles.text} />
        <View style={styles.control}>
          <NSwipeApprove
            state={state}
            height={150}
            label="Godkend"
            buttonLabel="Gem"
            onSwipeComplete={submit}
            onButtonPress={submit}
            onBlockUI={setIsBlocked}
            isScreenReaderEnabled={isScreenReaderEnabled}
            disabled={isDisabled}
          />
        </View>
        <View style={styles.buttons}>
          {assertExists(nextStates[state]).map((nextState) => (
            <ButtonShy
              key={nextState}
              type="action"
              title={nextState}
              disabled={isBlocked}
              onPress={() => setState(nextState)}
            />
          ))}
        </View>
        <ButtonShy
          type="action"
          title={isDisabled ? 'enable' : 'disable'}
          onPress={() => setIsDisabled(!isDisabled)}
          wrapperStyle={styles.disable}
        />
      </View>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({
  page: { flex: 1, paddingTop: 20 },
  text: { textAlign: 'center' },
  control: { marginTop: 40 },
  buttons: { flexDirection: 'row', justifyContent: 'center', marginTop: 20 },
  disable: { alignSelf: 'center', marginTop: 40 },
});
