/*
 * Draws a group's accounts as options of a form, under a title or the holder's name. The props
 * that both kinds of account share are built once per account, and the kind then decides which
 * option component gets them, since each has its own account type and formatting. The parent holds
 * the selection and hears of a press through its callback.
 */
import { StyleSheet, View } from 'react-native';
import { isTarnAccount } from '~/api/guards/accountGuards';
import type { AccountGroup } from '~/api/queries/accounts/accountGroups';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { accountListTarnOption, accountListTinkOption } from '~/core/functionalTestIds';
import type { BackgroundVariation } from '~/ui/components/form/box-inputs/backgroundVariation';
import { styling } from '~/ui/components/layout/styling';
import { Txt } from '~/ui/components/text/Txt';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { AccountOptionTarn, AccountOptionTink } from './AccountOption';

type Account = TarnAccount | TinkAccount;

type Props = {
  group: AccountGroup;
  /** With no other group beside it, it bears the title instead of its holder's name. */
  singleGroup: boolean;
  /**
   * Unused when there are several groups or when `showHeader` is false.
   */
  singleGroupTitle: string;
  onAccountPress: (account: Account) => unknown;
  hasSharedCurrencyCode: boolean;
  showHeader?: boolean;
  /**
   * Reaches an option only if `renderWarning` returns true for its account; otherwise that
   * option's warning is undefined.
   */
  warningLabel?: string;
  /** Which accounts bear the warning. */
  renderWarning?: (account: Account) => boolean;
  selectedAccountCombinedKey?: string;
  /**
   * Its foreground colours the heading, and the whole pair goes on to the options, so both stay in
   * the same scheme.
   */
  colorPairBrandVariation: ColorPair;
  bgVariationKey?: BackgroundVariation;
  /** Where the accounts are offered, such as "AccountFrom". */
  testIdLocationDescription: string;
};

/** One holder's accounts to choose from in a form. */
export const AccountListGroupV2 = ({
  group: { accountHolder, accounts },
  singleGroup,
  singleGroupTitle,
  onAccountPress,
  hasSharedCurrencyCode,
  showHeader = true,
  warningLabel,
  renderWarning,
  selectedAccountCombinedKey,
  colorPairBrandVariation,
  bgVariationKey,
  testIdLocationDescription,
}: Props) => (
  <View>
    {showHeader && (
      <Txt.H2
        accessibilityRole="header"
        text={singleGroup ? singleGroupTitle : accountHolder.name}
        color={colorPairBrandVariation.fg.color}
        style={styles.heading}
      />
    )}
    {accounts.map((account, index) => {
      // `onAccountPress` can be passed as it is, because the option components call it with their
      // own account.
      const optionProps = {
        warning: renderWarning?.(account) ? warningLabel : undefined,
        onPress: onAccountPress,
        primaryBalanceWithCurrencyCode: !hasSharedCurrencyCode,
        selected: account.accountCombinedKey === selectedAccountCombinedKey,
        lastChild: index === accounts.length - 1,
        colorPairBrandVariation,
        bgVariationKey,
      };
      // For the location "AccountFrom" and the third account this gives "AccountFrom-", the
      // option's id and "-2". The index starts at 0 in each group.
      const getTestId = (option: string) => `${testIdLocationDescription}-${option}-${index}`;
      // The guard narrows the account's type, so each branch can pass it to a component that takes
      // just that kind.
      return isTarnAccount(account) ? (
        <AccountOptionTarn
          key={account.accountCombinedKey}
          {...optionProps}
          account={account}
          testID={getTestId(accountListTarnOption)}
        />
      ) : (
        <AccountOptionTink
          key={account.accountCombinedKey}
          {...optionProps}
          account={account}
          testID={getTestId(accountListTinkOption)}
        />
      );
    })}
  </View>
);

const styles = StyleSheet.create({
  heading: { paddingHorizontal: styling.listItem.paddingHorizontal, marginBottom: 10 },
});
