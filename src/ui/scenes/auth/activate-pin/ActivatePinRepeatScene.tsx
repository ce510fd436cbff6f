import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { PIN_COMPLETE_LENGTH } from '~/core/login/PIN_COMPLETE_LENGTH';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAnnouncement } from '~/ui/components/accessibility/useAnnouncement';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { NumKeyboard } from '~/ui/components/num-keyboard/NumKeyboard';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { PinContainerAnimation } from '../pin-input/PinContainerAnimation';
import { PinInput } from '../pin-input/PinInput';
import { type PinEntry, useActivatePin } from './useActivatePin';

const testIds = obtainFunctionalTestElements(SceneType.ACTIVATE_PIN_REPEAT);

type EntryProps = { entry: PinEntry; caption: string; isFocused: boolean; isMarked: boolean };

const Entry = ({ entry, caption, isFocused, isMarked }: EntryProps) => (
  <View {...useHiddenLayer(!isFocused, 'box-none')} style={StyleSheet.absoluteFill}>
    <PinContainerAnimation
      ref={entry.caption}
      renderText={() => <TextPlain text={caption} fontSize={13} style={styles.caption} />}
      renderPinInput={() => (
        <PinInput
          values={entry.values}
          pinCompleteLength={PIN_COMPLETE_LENGTH}
          status={entry.status}
          focus={isMarked}
          onDeleteKeyPress={entry.removeLast}
          onAnimationComplete={entry.completeAnimation}
        />
      )}
    />
  </View>
);

type LabelKey = 'pinLabel' | 'repeatPinLabel' | 'pinDiffersErrorLabel';

const ActivatePinRepeatSceneContent = () => {
  const { labels } = useLabelProvider<LabelKey>();
  const { step, isKeyboardDisabled, isMismatchShown, enterDigit, first, second } = useActivatePin();
  useAnnouncement(isMismatchShown && labels.pinDiffersErrorLabel);
  useAnnouncement(step === 'second' && labels.repeatPinLabel);
  return (
    <SceneBackground navHeaderTop testID={SceneType.ACTIVATE_PIN_REPEAT}>
      <View style={styles.upper}>
        <View style={styles.entries}>
          <Entry
            entry={first}
            caption={labels.pinLabel}
            isFocused={step !== 'second'}
            isMarked={step === 'first'}
          />
          <Entry
            entry={second}
            caption={labels.repeatPinLabel}
            isFocused={step === 'second'}
            isMarked={step === 'second'}
          />
        </View>
        <TransitionFade show={isMismatchShown} delayIn={500}>
          <TextPlain
            text={labels.pinDiffersErrorLabel}
            testID={testIds.pinDiffersErrorLabel}
            fontSize={13}
            color={colorScheme.spotColors.red.color}
            style={styles.mismatch}
          />
        </TransitionFade>
      </View>
      <NumKeyboard
        show={step !== 'stored'}
        disabled={isKeyboardDisabled}
        onNumKeyPress={enterDigit}
      />
    </SceneBackground>
  );
};

/** The customer types a new PIN twice. */
export const ActivatePinRepeatScene = sceneConnect(ActivatePinRepeatSceneContent, {
  sceneType: SceneType.ACTIVATE_PIN_REPEAT,
});

const styles = StyleSheet.create({
  upper: { flex: 1, justifyContent: 'center' },
  entries: { height: 90 },
  caption: { textAlign: 'center', marginBottom: 20 },
  mismatch: { textAlign: 'center', marginTop: 20 },
});
