import { StyleSheet, TouchableOpacity } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { BadgeFlag } from '~/ui/components/badges/BadgeFlag';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { useExpectedCurrencyLabels } from './useExpectedCurrencyLabels';

type Props = {
  currencyCode: string;
  disabled: boolean;
  testID?: string;
  onCurrencyCodeChangeHandler: () => void;
};

const touchMargins = { top: 40, bottom: 40, left: 20, right: 20 };

/** The flag of a currency; it opens the list of the others. */
export const CurrencyCodeSelector = ({
  currencyCode,
  disabled,
  testID,
  onCurrencyCodeChangeHandler,
}: Props) => {
  const { labels, generalLabels } =
    useLabelProvider<'accessibilityCurrencyCodeSelectorButtonLabel'>(SceneType.CURRENCY_CONVERTER);
  const { countryCode } = useExpectedCurrencyLabels(currencyCode);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={labels.accessibilityCurrencyCodeSelectorButtonLabel}
      accessibilityHint={generalLabels.accessibilityDoubleTapToEdit}
      accessible={!disabled}
      aria-hidden={disabled}
      importantForAccessibility={disabled ? 'no-hide-descendants' : 'auto'}
      disabled={disabled}
      activeOpacity={ACTIVE_OPACITY}
      hitSlop={touchMargins}
      testID={testID}
      onPress={useSinglePress(onCurrencyCodeChangeHandler)}
      style={styles.selector}
    >
      <BadgeFlag country={countryCode} size="extra-tiny" />
      {!disabled && <Icon80 name="chevronDown" />}
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  selector: { flexDirection: 'row', alignItems: 'center' },
});
