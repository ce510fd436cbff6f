import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { styling } from '~/ui/components/layout/styling';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextCurrency } from '~/ui/components/text/TextCurrency';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountFormatter } from '~/ui/views/accounts/AccountFormatter';
import { ACCOUNT_ITEM_HEIGHT_LARGE, ACCOUNT_ITEM_HEIGHT_SMALL } from './accountSlots';
import { CounterAnimation } from './CounterAnimation';
import type { DashboardAccount } from './dashboardAccounts';
import { getFittingFontSize } from './getFittingFontSize';

type Props = {
  account: DashboardAccount;
  /** For the first account. */
  largeTitle: boolean;
  hideCurrencyLabel: boolean;
  onPress: () => void;
};

const large = { height: ACCOUNT_ITEM_HEIGHT_LARGE, fontSizeName: 'bear', fontSize: 40 } as const;
const small = { height: ACCOUNT_ITEM_HEIGHT_SMALL, fontSizeName: 'rabbit', fontSize: 20 } as const;
const contentWidth = displayWidth - 2 * styling.sceneMarginSmall;

/** An account on the home screen. */
export const AccountItemSpot = ({ account, largeTitle, hideCurrencyLabel, onPress }: Props) => {
  const press = useSinglePress(onPress);
  const { height, fontSizeName, fontSize } = largeTitle ? large : small;
  const { color } = colorScheme.commonColors.dashboard.fg;
  return (
    <TouchableOpacity accessibilityRole="button" activeOpacity={0.62} onPress={press}>
      <View style={[styles.item, { height }]}>
        <AccountFormatter account={account} primaryBalanceWithCurrencyCode={false}>
          {({
            primaryBalanceDecimal,
            formatCurrency,
            showSecondaryBalance,
            secondaryBalanceFormatted,
          }) => (
            <>
              <TextPlain
                text={account.accountName}
                noRenderRule="nil-or-empty"
                fontSize={14}
                color={color}
                numberOfLines={1}
                style={styles.name}
              />
              {primaryBalanceDecimal !== undefined && (
                <CounterAnimation
                  startValue={0.8 * primaryBalanceDecimal}
                  endValue={primaryBalanceDecimal}
                  duration={0}
                >
                  {({ value }) => {
                    const amount = formatCurrency(value);
                    const { currencyCode } = account.accountBalance ?? {};
                    const balance =
                      hideCurrencyLabel || !currencyCode ? amount : `${amount} ${currencyCode}`;
                    return (
                      <>
                        <TextBrand
                          text={balance}
                          accessibilityRole="text"
                          fontSizeName={fontSizeName}
                          color={color}
                          numberOfLines={1}
                          style={[
                            styles.balance,
                            { fontSize: getFittingFontSize(balance, fontSize, contentWidth) },
                          ]}
                        />
                        {showSecondaryBalance && secondaryBalanceFormatted ? (
                          <TextCurrency
                            text={secondaryBalanceFormatted}
                            fontSize={14}
                            color={color}
                          />
                        ) : (
                          <View style={styles.gap} />
                        )}
                      </>
                    );
                  }}
                </CounterAnimation>
              )}
            </>
          )}
        </AccountFormatter>
      </View>
    </TouchableOpacity>
  );
};

const styles = StyleSheet.create({
  item: {
    alignItems: 'center',
    justifyContent: 'center',
    marginHorizontal: styling.sceneMarginSmall,
  },
  // Where a browser enlarges texts, the item is too low for them: they stay whole all the same.
  name: { flexShrink: 0, marginBottom: 3 },
  balance: { flexShrink: 0 },
  gap: { height: 6 },
});
