import { StyleSheet, View } from 'react-native';
import type { TinkAccount } from '~/api/types/tink';
import { assertExists } from '~/base/assertExists';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { AccountHeader } from '~/ui/scenes/accounts/shared/account-header/AccountHeader';
import { AccountHeaderContent } from '~/ui/scenes/accounts/shared/account-header/AccountHeaderContent';
import { AccountActivityList } from '~/ui/views/account-activity/AccountActivityList';
import {
  type AccountActivityDetailsPayload,
  AccountActivityType,
} from '~/ui/views/account-activity/AccountActivityType';
import { AccountTransactionType } from '~/ui/views/account-activity/AccountTransactionType';
import { AccountViewContainer } from '~/ui/views/account-activity/AccountViewContainer';
import { AccountViewListItemSeparator } from '~/ui/views/account-activity/AccountViewListItemSeparator';
import { AccountViewListScrollFooter } from '~/ui/views/account-activity/AccountViewListScrollHeader';
import {
  useAccountTransactionLayout,
  useAccountTransactionScrollAnimation,
} from '~/ui/views/account-activity/useAccountTransactionLayout';
import { useAccountFormatterTink } from '~/ui/views/accounts/useAccountFormatter';
import { TransactionItemTink } from '../account/TransactionItemTink';
import { useTinkAccountData } from '../account/useTinkAccountData';

type Props = { account: TinkAccount; colorPairBrandVariation: ColorPairBrandVariation };

/** An account at another bank. */
export const AccountViewTink = ({ account, colorPairBrandVariation }: Props) => {
  const { accountCombinedKey, accountName } = account;
  const { headerHeight, headerHeightExtended, sectionListPaddingTop, scenePaddingBottom } =
    useAccountTransactionLayout(false, false);
  const { primaryBalanceFormatted, accountAndClearingNumberFormatted } = useAccountFormatterTink(
    account,
    false,
  );
  const { animatedScrollPositionY, onScrollEvent } = useAccountTransactionScrollAnimation();
  const data = useTinkAccountData(accountCombinedKey);
  const { navigateOverlayRequest } = useAppNavigation();
  useFocusAwareStatusBar(colorPairBrandVariation.fg.theme);

  const showDetails = (key: string) => {
    const transaction = assertExists(
      data.tinkTransactions.find(({ transactionCombinedKey }) => transactionCombinedKey === key),
      'Expected transaction to be available in tinkTransactions',
    );
    const payload: AccountActivityDetailsPayload = {
      accountCombinedKey,
      activity: { type: AccountActivityType.TINK_TRANSACTION, transaction },
    };
    navigateOverlayRequest(SceneProcedures.accountActivityDetailsV2(payload));
  };

  const headerProps = {
    animatedTranslateY: animatedScrollPositionY,
    colorPairBrandVariation,
    headerHeight,
    headerHeightExtended,
  };
  return (
    <View style={styles.screen}>
      <AccountViewContainer headerHeight={headerHeight} scenePaddingBottom={scenePaddingBottom}>
        <LoadView
          loading={data.isLoadingTransactions}
          spinnerContainerStyle={[styles.spinner, { paddingTop: sectionListPaddingTop + 60 }]}
        >
          <AccountActivityList
            accountListSections={data.accountListSections}
            hasSectionHeaders
            separator={AccountViewListItemSeparator}
            renderItem={(item) =>
              item.type === AccountTransactionType.TINK ? (
                <TransactionItemTink item={item} onPress={showDetails} />
              ) : null
            }
            onScroll={onScrollEvent}
            onEndReached={data.fetchNextPage}
            contentContainerStyle={{ paddingTop: sectionListPaddingTop }}
            ListFooterComponent={
              <AccountViewListScrollFooter isFetching={data.isFetchingNextPage} />
            }
          />
        </LoadView>
      </AccountViewContainer>
      <AccountHeader {...headerProps}>
        <AccountHeaderContent
          {...headerProps}
          supertitle={accountName}
          title={primaryBalanceFormatted}
          accountNumberFormatted={accountAndClearingNumberFormatted}
        />
      </AccountHeader>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1 },
  spinner: { justifyContent: 'flex-start' },
});
