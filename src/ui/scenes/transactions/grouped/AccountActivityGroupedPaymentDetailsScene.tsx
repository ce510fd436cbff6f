import { useTarnTransactionDetails } from '~/api/queries/transactions/useTarnTransactionDetails';
import { useTransactionCombinedPostings } from '~/api/queries/transactions/useTransactionCombinedPostings';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { TransactionListItem } from '~/ui/views/account-activity/AccountListSection';
import { useTarnCombinedTransactionItemFormatter } from '~/ui/views/account-activity/useTransactionSections';
import { getActivityDetailsText } from '../details/activityDetailsSummary';
import { useActivityItemPressHandler } from '../shared/useActivityItemPressHandler';
import { PostingGroup } from './PostingGroup';
import { CombinedTransactionItemTarn } from './PostingItem';

export type AccountActivityGroupedPaymentDetailsScenePayload = {
  accountCombinedKey: string;
  activity: TransactionListItem;
};

const AccountActivityGroupedPaymentDetails = ({
  route,
}: SceneProps<AccountActivityGroupedPaymentDetailsScenePayload>) => {
  const { accountCombinedKey, activity } = route.params.payload;
  const { transactionCombinedKey, combinedPostingIdentifier, bookingDate } = activity;
  const details = useTarnTransactionDetails(transactionCombinedKey);
  const postings = useTransactionCombinedPostings(
    {
      accountCombinedKey,
      combinedPostingIdentifier: combinedPostingIdentifier ?? '',
      bookingDate,
      numberOfTransactionsPerPage: 500,
    },
    { enabled: Boolean(combinedPostingIdentifier) },
  );
  const formatItem = useTarnCombinedTransactionItemFormatter();
  const { subCombinedPostingItemPressHandler } = useActivityItemPressHandler(accountCombinedKey);

  return (
    <PostingGroup
      title={getActivityDetailsText(details.data) ?? activity.textFormatted}
      amount={activity.amountFormatted}
      badgeSize="large"
      isLoading={details.isLoading}
      isLoadingPostings={postings.isLoading}
      postings={postings.data ?? []}
      error={postings.data ? null : postings.error}
      renderItem={(posting) => (
        <CombinedTransactionItemTarn
          item={formatItem(posting)}
          onPress={subCombinedPostingItemPressHandler}
        />
      )}
      color={colorScheme.staticColors.white.color}
      paddingBottom={30}
    />
  );
};

/** The postings that the bank has booked as one transaction. */
export const AccountActivityGroupedPaymentDetailsScene = sceneConnect(
  AccountActivityGroupedPaymentDetails,
  { sceneType: SceneType.ACCOUNT_ACTIVITY_GROUPED_PAYMENT_DETAILS },
);
