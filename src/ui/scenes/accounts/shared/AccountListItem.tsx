import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { TarnAccount } from '~/api/types/accounts';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { styling } from '~/ui/components/layout/styling';
import { TextCurrency } from '~/ui/components/text/TextCurrency';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';
import { useAccountFormatterTarn } from './useAccountFormatterTarn';

export const ACCOUNT_VIEW_HEIGHT = 82;

type Props = {
  account: TarnAccount;
  primaryBalanceWithCurrencyCode: boolean;
  onPress: () => void;
  fgColor: ColorSwatchForeground;
  disabled?: boolean;
  selected?: boolean;
  /** Without a line below. */
  lastChild?: boolean;
  testID?: string;
};

/** An account with its number and balances. */
export const AccountListItem = ({
  account,
  primaryBalanceWithCurrencyCode,
  onPress,
  fgColor,
  disabled = false,
  selected = false,
  lastChild = false,
  testID,
}: Props) => {
  const texts = useAccountFormatterTarn(account, primaryBalanceWithCurrencyCode);
  const { color } = fgColor;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...toAriaState({ selected, disabled })}
      activeOpacity={ACTIVE_OPACITY}
      disabled={disabled}
      onPress={onPress}
      style={styles.touchable}
    >
      <View
        testID={testID}
        style={[styles.row, !lastChild && { borderBottomWidth: 1, borderColor: fgColor.shade2 }]}
      >
        <View style={[styles.column, disabled && styles.disabled]}>
          <TextPlain
            text={account.accountName}
            fontSize={14}
            fontWeight="black"
            color={color}
            numberOfLines={1}
            accessibilityRole={undefined}
            style={styles.firstLine}
          />
          <TextNumber
            text={texts.accountAndClearingNumberFormatted}
            color={color}
            accessibilityRole={undefined}
          />
        </View>
        <View style={[styles.column, styles.balances, disabled && styles.disabled]}>
          <TextCurrency
            text={texts.primaryBalanceFormatted}
            fontSize={14}
            fontWeight="black"
            color={color}
            accessibilityRole={undefined}
            style={styles.firstLine}
          />
          {texts.showSecondaryBalance && (
            <TextCurrency
              text={texts.secondaryBalanceFormatted}
              color={color}
              accessibilityRole={undefined}
            />
          )}
        </View>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  touchable: { paddingHorizontal: styling.listItem.paddingHorizontal },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: ACCOUNT_VIEW_HEIGHT,
    columnGap: 10,
  },
  column: { flex: 1 },
  balances: { alignItems: 'flex-end' },
  disabled: { opacity: 0.5 },
  firstLine: { marginBottom: 6 },
});
