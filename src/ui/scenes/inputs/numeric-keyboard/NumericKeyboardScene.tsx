import { useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { useArrival } from '~/platform/inert/useInert';
import { AmountInput, type AmountInputHandle } from '~/ui/components/amount-input/AmountInput';
import { IconN112Button } from '~/ui/components/buttons/IconN112Button';
import type { NumericKeyboardPayload } from '~/ui/components/form/numeric-keyboard/useNumericKeyboard';
import { KeyButtonPunctuation } from '~/ui/components/num-keyboard/KeyButtonPunctuation';
import { KeyButtonText } from '~/ui/components/num-keyboard/KeyButtonText';
import { NumKeyboard } from '~/ui/components/num-keyboard/NumKeyboard';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ClearButton } from './ClearButton';
import { isSubmittable } from './isSubmittable';

type Props = SceneProps<NumericKeyboardPayload>;

const testIds = obtainFunctionalTestElements(SceneType.NUMERIC_KEYBOARD);

const getDefaultColors = () => {
  const { dark } = colorScheme.foregroundColors;
  const { bg, fg } = colorScheme.mutedColors.mute2;
  return {
    color: dark.color,
    backgroundColor: bg.color,
    submitButtonColor: fg.color,
    clearButtonColor: dark.color,
    clearButtonBackgroundColor: dark.shade2,
    deleteButtonColor: fg.color,
    deleteButtonBackgroundColor: dark.shade2,
  };
};

/** A sheet on which one number is typed. The screen beneath stays visible above it. */
const NumericKeyboardSceneView = ({ route: { params } }: Props) => {
  const {
    label,
    value,
    onSubmit,
    colorConfig,
    maximumFractionDigits = 2,
    note,
    minValue,
    maxValue,
    currencyCode,
    showCurrencySymbol = false,
    signToggleKeyEnabled = false,
  } = params.payload ?? {};
  const { labels, generalLabels } = useLabelProvider<'submitButton' | 'clearButton'>(
    SceneType.NUMERIC_KEYBOARD,
  );
  const { getCurrencySymbol } = useIntl();
  const { bottom } = useSafeAreaInsets();
  const answer = useSceneAnswer();
  const amountInput = useRef<AmountInputHandle>(null);
  const [amount, setAmount] = useState(value || 0);
  const colors = { ...getDefaultColors(), ...colorConfig };
  const { color } = colors;

  const pressKey = (key: string) => amountInput.current?.keyInput(key);
  const close = () => answer();

  return (
    <View style={styles.scene} testID={SceneType.NUMERIC_KEYBOARD}>
      <Pressable
        aria-hidden
        accessible={false}
        tabIndex={-1}
        onPress={close}
        style={StyleSheet.absoluteFill}
      />
      <View
        ref={useArrival(false, { name: label })}
        style={[styles.sheet, { backgroundColor: colors.backgroundColor, paddingBottom: bottom }]}
      >
        <AmountInput
          ref={amountInput}
          amount={amount}
          onValueChange={setAmount}
          currencyCode={currencyCode}
          currencySymbol={
            showCurrencySymbol && currencyCode ? getCurrencySymbol(currencyCode) : undefined
          }
          headerTitle={label}
          maximumFractionDigits={maximumFractionDigits}
          color={color}
          colorLabel={color}
          deleteButtonColor={colors.deleteButtonColor}
          deleteButtonBackgroundColor={colors.deleteButtonBackgroundColor}
        />
        <View style={styles.buttons}>
          <View style={styles.cell}>
            <ClearButton
              text={labels.clearButton}
              color={colors.clearButtonColor}
              backgroundColor={colors.clearButtonBackgroundColor}
              onPress={() => setAmount(0)}
            />
          </View>
          {signToggleKeyEnabled && (
            <View style={styles.cell}>
              <IconN112Button
                name="plusMinus"
                color={color}
                accessibilityLabel="±"
                onPress={() => setAmount((shown) => -shown)}
              />
            </View>
          )}
          <View style={styles.cell}>
            <IconN112Button
              name="keyboardDownarrow"
              color={color}
              accessibilityLabel={generalLabels.accessibilityNavigationCloseButton}
              onPress={close}
            />
          </View>
          <View style={styles.note}>
            <TextPlain text={note} fontSize={13} color={color} />
          </View>
        </View>
        <NumKeyboard
          show
          color={color}
          onNumKeyPress={pressKey}
          renderLeftKeyButton={
            maximumFractionDigits === 0
              ? undefined
              : () => <KeyButtonPunctuation color={color} onPress={pressKey} />
          }
          renderRightKeyButton={() => (
            <KeyButtonText
              text={labels.submitButton}
              testID={testIds.rightButtonId}
              color={colors.submitButtonColor}
              disabled={!isSubmittable(amount, { minValue, maxValue })}
              onPress={() => onSubmit && answer(() => onSubmit(amount))}
            />
          )}
        />
      </View>
    </View>
  );
};

export const NumericKeyboardScene = sceneConnect(NumericKeyboardSceneView, {
  sceneType: SceneType.NUMERIC_KEYBOARD,
});

const styles = StyleSheet.create({
  scene: { flex: 1, justifyContent: 'flex-end' },
  sheet: { paddingTop: 30, borderRadius: 20 },
  buttons: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 30 },
  cell: { flex: 1, alignItems: 'center' },
  note: {
    position: 'absolute',
    top: -40,
    left: 0,
    right: 0,
    alignItems: 'center',
    pointerEvents: 'none',
  },
});
