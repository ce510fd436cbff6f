import { type Ref, useImperativeHandle } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { deviceHeightFork } from '~/base/config/deviceInfo';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { formatAmountInput } from '~/ui/components/accessibility/spokenLabels';
import {
  useAnnouncement,
  useChangeAnnouncement,
} from '~/ui/components/accessibility/useAnnouncement';
import { useLocaleSeparators } from '~/ui/components/num-keyboard/useLocaleSeparators';
import { TextComp } from '~/ui/components/text/TextComp';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { AmountInputKey, outputFormatter } from './amountText';
import { Cursor } from './Cursor';
import { DeleteKeyButton } from './DeleteKeyButton';
import { getAmountFontSize } from './getAmountFontSize';
import { useTypedAmount } from './useTypedAmount';

/** Takes the keys of the keyboard that the owner draws. */
export type AmountInputHandle = { keyInput: (key: string) => void };

type Props = {
  ref?: Ref<AmountInputHandle>;
  amount?: number | string;
  /** Told after every key. Pass the value back as `amount` at once. */
  onValueChange: (value: number) => void;
  maximumFractionDigits?: number;
  /** Without it the number is shown plainly, in no language's format. */
  currencyCode?: string;
  currencySymbol?: string;
  headerTitle?: string;
  colorLabel?: string;
  color?: string;
  deleteButtonColor?: string;
  deleteButtonBackgroundColor?: string;
  hideDeleteButton?: boolean;
  enabledWarning?: boolean;
  showWarning?: boolean;
  warningText?: string;
};

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_ROOT);

/** Only phones read the value of an element that has no role. There, who listens types into a plain field. */
const getSpokenProps = (text: string) =>
  Platform.OS === 'web'
    ? ({ role: 'img', 'aria-label': text, 'aria-live': 'polite' } as const)
    : { accessible: true, accessibilityValue: { text } };

/** A large amount, typed on the app's own keyboard. */
export const AmountInput = ({
  ref,
  amount,
  onValueChange,
  maximumFractionDigits = 2,
  currencyCode,
  currencySymbol = '',
  headerTitle = '',
  colorLabel = colorScheme.foregroundColors.dark.color,
  color = colorScheme.foregroundColors.dark.color,
  deleteButtonColor,
  deleteButtonBackgroundColor,
  hideDeleteButton = false,
  enabledWarning = false,
  showWarning = false,
  warningText,
}: Props) => {
  const { formatCurrency } = useIntl();
  const { decimalSeparator } = useLocaleSeparators();
  useAnnouncement(enabledWarning && showWarning && warningText);
  const { typed, keyInput } = useTypedAmount({ amount, maximumFractionDigits, onValueChange });
  useImperativeHandle(ref, () => ({ keyInput }));

  const formatted = currencyCode
    ? formatCurrency(typed.value, currencyCode, {
        intl: { style: 'decimal', maximumFractionDigits },
      })
    : String(typed.value);
  const outputValue = outputFormatter(typed.text, formatted, decimalSeparator);
  const spokenAmount = formatAmountInput({ headerTitle, outputValue, currencySymbol });
  // Browsers tell of the change by themselves.
  useChangeAnnouncement(Platform.OS === 'web' ? undefined : spokenAmount);
  const isEmpty = outputValue === '0';
  const fontSize = getAmountFontSize(outputValue, currencySymbol);
  const amountText = {
    fontSize,
    fontWeight: 'black',
    numberOfLines: 1,
    // A browser may enlarge all texts.
    adjustsFontSizeToFit: true,
    color,
  } as const;

  return (
    <View>
      <TextPlain
        text={headerTitle}
        fontSize={14}
        color={colorLabel}
        accessible={false}
        style={styles.title}
      />
      <View {...getSpokenProps(spokenAmount)} style={styles.row}>
        <TextComp
          {...amountText}
          text={outputValue}
          aria-hidden
          testID={testIds.amountTextField}
          style={isEmpty && styles.invisible}
        />
        <Cursor isActive height={32} color={color} style={styles.cursor} />
        {currencySymbol ? <TextComp {...amountText} text={currencySymbol} aria-hidden /> : null}
      </View>
      <View style={styles.deleteLayer}>
        {!hideDeleteButton && !isEmpty && (
          <DeleteKeyButton
            testID={testIds.deleteKey}
            color={deleteButtonColor}
            backgroundColor={deleteButtonBackgroundColor}
            onPress={() => keyInput(AmountInputKey.BACKSPACE)}
          />
        )}
      </View>
      <View style={styles.warning}>
        {enabledWarning && (
          <TransitionFade show={showWarning} style={styles.warning}>
            <TextPlain text={warningText} fontSize={13} color={colorScheme.spotColors.red.color} />
          </TransitionFade>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  title: { textAlign: 'center' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 70,
    paddingTop: 10,
    paddingBottom: deviceHeightFork(10, 16),
    paddingHorizontal: 80,
  },
  invisible: { opacity: 0 },
  cursor: { marginTop: 2 },
  deleteLayer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    right: 20,
    justifyContent: 'center',
    paddingBottom: deviceHeightFork(20, 32),
    pointerEvents: 'box-none',
  },
  warning: { height: 40, alignItems: 'center', justifyContent: 'center' },
});
