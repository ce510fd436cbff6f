/*
 * Draws a heading and a pressable row for each account of a group. Selection and disabling are
 * worked out here by comparing combined keys, while each row gets its texts formatted further
 * down. No selection is held here: the selected key comes in as a prop, and a press goes out
 * through a callback with the account itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AccountGroup } from '~/api/queries/accounts/accountGroups';
import type { AccountHolder } from '~/api/types/accountHolders';
import type { TarnAccount } from '~/api/types/accounts';
import type { TinkAccount } from '~/api/types/tink';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { styling } from '~/ui/components/layout/styling';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { ColorPair } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ColorSwatchForeground } from '~/ui/components/theme/colorSwatches';
import { AccountListItem } from './AccountListItem';

type Account = TarnAccount | TinkAccount;

type Props = {
  group: AccountGroup;
  onAccountPress: (account: Account) => unknown;
  /** Of the texts, where no colour pair is given. */
  fgColor?: ColorSwatchForeground;
  /**
   * Its foreground wins over `fgColor` when both are given.
   */
  colorPairBrandVariation?: ColorPair;
  /**
   * True leaves the currency code off the primary balance that is drawn; the spoken one keeps it.
   */
  hasSharedCurrencyCode: boolean;
  showHeader?: boolean;
  /** In place of the holder's name. */
  header?: ReactNode;
  /**
   * The menu button needs this callback, and is lost when `header` takes the place of the default
   * heading.
   */
  onContextMenuPress?: (accountHolder: AccountHolder) => unknown;
  /** Which accounts bear the warning. */
  renderWarning?: (account: Account) => boolean;
  /**
   * Not drawn unless `renderWarning` is given too and returns true for the account.
   */
  warningLabel?: string;
  /**
   * The account with this key is marked as selected and can't be pressed again.
   */
  selectedAccountCombinedKey?: string;
  /** By their combined keys. */
  disabledAccounts?: readonly string[];
  /**
   * Handed to each row, selected or not, so that the texts of all rows start at the same distance
   * from the edge.
   */
  checkmarkSupport?: boolean;
  accessibilityLabelAccountItem?: string;
  testID?: string;
};

type HeadingProps = Pick<Props, 'onContextMenuPress'> & {
  accountHolder: AccountHolder;
  color: string;
};

const AccountHolderHeading = ({ accountHolder, color, onContextMenuPress }: HeadingProps) => {
  // While a screen reader is on, the menu button is left out even if the callback is given.
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  return (
    <>
      <TextBrand text={accountHolder.name} fontSizeName="rabbit" color={color} />
      {onContextMenuPress && !isScreenReaderEnabled && (
        <IconN80Button
          name="threeDotsVertical"
          accessibilityLabel={accountHolder.name}
          color={color}
          onPress={() => onContextMenuPress(accountHolder)}
          style={styles.menu}
        />
      )}
    </>
  );
};

/** One holder's accounts to choose from, in rows like those of the financial overview. */
export const AccountListGroup = ({
  group: { accountHolder, accounts },
  onAccountPress,
  fgColor = colorScheme.foregroundColors.dark,
  colorPairBrandVariation,
  hasSharedCurrencyCode,
  showHeader = true,
  header,
  onContextMenuPress,
  renderWarning,
  warningLabel,
  selectedAccountCombinedKey,
  disabledAccounts = [],
  checkmarkSupport = false,
  accessibilityLabelAccountItem,
  testID,
}: Props) => {
  const textColor = colorPairBrandVariation?.fg ?? fgColor;
  return (
    <View>
      {showHeader && (
        <View style={styles.heading}>
          {header ?? (
            <AccountHolderHeading
              accountHolder={accountHolder}
              color={textColor.color}
              onContextMenuPress={onContextMenuPress}
            />
          )}
        </View>
      )}
      {accounts.map((account, index) => {
        // The combined key serves as React key, as mark of the selection and as entry in
        // `disabledAccounts`, so it has to be unique within the group.
        const { accountCombinedKey } = account;
        const isSelected = accountCombinedKey === selectedAccountCombinedKey;
        // The selected row is disabled as well, whether or not its key is among the disabled ones.
        // With three accounts, the row at index 2 is the last child and goes without a dividing
        // line.
        return (
          <AccountListItem
            key={accountCombinedKey}
            account={account}
            renderNoteRight={() =>
              renderWarning?.(account) ? (
                <TextPlain
                  text={warningLabel}
                  fontSize={13}
                  color={colorScheme.spotColors.red.color}
                />
              ) : null
            }
            onPress={() => onAccountPress(account)}
            primaryBalanceWithCurrencyCode={!hasSharedCurrencyCode}
            fgColor={textColor}
            lastChild={index === accounts.length - 1}
            selected={isSelected}
            disabled={isSelected || disabledAccounts.includes(accountCombinedKey)}
            checkmarkSupport={checkmarkSupport}
            accessibilityLabelAccountItem={accessibilityLabelAccountItem}
            testID={testID}
          />
        );
      })}
    </View>
  );
};

/**
 * The menu button is out of the flow, so it doesn't add to the heading's height. Its negative
 * offsets put it 6 above the heading's top and 10 past its right edge.
 */
const styles = StyleSheet.create({
  heading: {
    marginHorizontal: styling.listItem.paddingHorizontal,
    marginTop: 20,
    marginBottom: 10,
  },
  menu: { position: 'absolute', top: -6, right: -10 },
});
