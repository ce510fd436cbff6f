import { StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import type { TinkAccount } from '~/api/types/tink';
import { useFocusAwareStatusBar } from '~/app/helpers/statusBar';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { AccountHeader } from '~/ui/scenes/accounts/shared/account-header/AccountHeader';
import { AccountHeaderContent } from '~/ui/scenes/accounts/shared/account-header/AccountHeaderContent';
import { AccountViewContainer } from '~/ui/scenes/transactions/shared/AccountViewContainer';
import { useAccountTransactionLayout } from '~/ui/scenes/transactions/shared/useAccountTransactionLayout';
import { useAccountFormatterTink } from '~/ui/views/accounts/useAccountFormatter';

type Props = { account: TinkAccount; colorPairBrandVariation: ColorPairBrandVariation };

/** An account at another bank. */
export const AccountViewTink = ({ account, colorPairBrandVariation }: Props) => {
  const { headerHeight, headerHeightExtended, scenePaddingBottom } = useAccountTransactionLayout(
    false,
    false,
  );
  const { primaryBalanceFormatted, accountNumberFormatted } = useAccountFormatterTink(
    account,
    false,
  );
  useFocusAwareStatusBar(colorPairBrandVariation.fg.theme);
  const headerProps = {
    animatedTranslateY: useSharedValue(0),
    colorPairBrandVariation,
    headerHeight,
    headerHeightExtended,
  };
  return (
    <View style={styles.screen}>
      <AccountViewContainer headerHeight={headerHeight} scenePaddingBottom={scenePaddingBottom} />
      <AccountHeader {...headerProps}>
        <AccountHeaderContent
          {...headerProps}
          supertitle={account.accountName}
          title={primaryBalanceFormatted}
          accountNumberFormatted={accountNumberFormatted}
        />
      </AccountHeader>
    </View>
  );
};

const styles = StyleSheet.create({ screen: { flex: 1 } });
