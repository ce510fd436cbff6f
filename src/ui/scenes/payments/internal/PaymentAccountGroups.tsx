import { type ComponentProps, startTransition } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TarnAccount } from '~/api/types/accounts';
import { useGroupAccounts } from '~/core/accountHolders/usePayableAccounts';
import { FailedListPlaceholder } from '~/ui/components/placeholders/FailedListPlaceholder';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AccountListGroupV2 } from '~/ui/views/accounts/AccountListGroupV2';
import { sharedCurrencyCode } from '~/ui/views/accounts/accountBalances';
import { usePaymentLabels } from './usePaymentLabels';

type GroupProps = ComponentProps<typeof AccountListGroupV2>;

type Props = Pick<
  GroupProps,
  'selectedAccountCombinedKey' | 'warningLabel' | 'testIdLocationDescription'
> & {
  accounts: readonly TarnAccount[];
  /** Why there are none. */
  error: Error | null;
  onAccountPress: (account: TarnAccount) => void;
  renderWarning?: (account: TarnAccount) => boolean;
};

/** Own accounts to choose from in a payment, under those whose accounts they are. */
export const PaymentAccountGroups = ({
  accounts,
  error,
  onAccountPress,
  renderWarning,
  ...groupProps
}: Props) => {
  const { myAccountsTitle } = usePaymentLabels();
  const groups = useGroupAccounts(accounts) ?? [];
  return (
    <View style={styles.groups}>
      {error && (
        <FailedListPlaceholder error={error} color={colorScheme.commonColors.payment.fg.color} />
      )}
      {groups.map((group) => (
        <AccountListGroupV2
          key={group.accountHolder.id}
          {...groupProps}
          group={group}
          singleGroup={groups.length === 1}
          singleGroupTitle={myAccountsTitle}
          // The account answers the tap; the panels that follow from it take longer.
          onAccountPress={(account) =>
            startTransition(() => onAccountPress(account as TarnAccount))
          }
          renderWarning={renderWarning as GroupProps['renderWarning']}
          hasSharedCurrencyCode={sharedCurrencyCode(accounts)}
          colorPairBrandVariation={colorScheme.commonColors.payment}
        />
      ))}
    </View>
  );
};

const styles = StyleSheet.create({ groups: { paddingHorizontal: 10, gap: 20 } });
