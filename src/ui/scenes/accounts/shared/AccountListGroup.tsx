import { StyleSheet, View } from 'react-native';
import type { AccountGroup } from '~/api/queries/accounts/accountGroups';
import type { TarnAccount } from '~/api/types/accounts';
import { TextBrand } from '~/ui/components/text/TextBrand';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';
import { AccountListItem } from './AccountListItem';

type Props = {
  group: AccountGroup<TarnAccount>;
  onAccountPress: (account: TarnAccount) => void;
  fgColor: ColorSwatchForeground;
  /** Its foreground takes the place of `fgColor`. */
  colorPairBrandVariation?: ColorPair;
  /** Balances then need no currency. */
  hasSharedCurrencyCode: boolean;
  showHeader?: boolean;
  /** It can't be chosen again. */
  selectedAccountCombinedKey?: string;
  disabledAccounts?: readonly string[];
  /** Of each account. */
  testID?: string;
};

/** The accounts of one account holder under the holder's name. */
export const AccountListGroup = ({
  group: { accountHolder, accounts },
  onAccountPress,
  fgColor,
  colorPairBrandVariation,
  hasSharedCurrencyCode,
  showHeader = true,
  selectedAccountCombinedKey,
  disabledAccounts = [],
  testID,
}: Props) => {
  const textColor = colorPairBrandVariation?.fg ?? fgColor;
  return (
    <>
      {showHeader && (
        <View style={styles.header}>
          <TextBrand fontSizeName="rabbit" text={accountHolder.name} color={textColor.color} />
        </View>
      )}
      {accounts.map((account, index) => {
        const isSelected = account.accountCombinedKey === selectedAccountCombinedKey;
        return (
          <AccountListItem
            key={account.accountCombinedKey}
            account={account}
            primaryBalanceWithCurrencyCode={!hasSharedCurrencyCode}
            onPress={() => onAccountPress(account)}
            fgColor={textColor}
            lastChild={index === accounts.length - 1}
            selected={isSelected}
            disabled={isSelected || disabledAccounts.includes(account.accountCombinedKey)}
            testID={testID}
          />
        );
      })}
    </>
  );
};

const styles = StyleSheet.create({ header: { paddingTop: 12, paddingHorizontal: 30 } });
