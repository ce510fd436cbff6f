import { useFuturePaymentCombinedPostingsRecursively } from '~/api/queries/futurePayments/useFuturePaymentCombinedPostings';
import { useFuturePaymentDetails } from '~/api/queries/futurePayments/useFuturePaymentDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useAccountFutureCombinedPaymentItemFormatter } from '~/ui/views/account-activity/useFuturePaymentSection';
import { getActivityDetailsText } from '../details/activityDetailsSummary';
import {
  type CombinedPostingOptions,
  useActivityItemPressHandler,
} from '../shared/useActivityItemPressHandler';
import { PostingGroup } from './PostingGroup';
import { CombinedFuturePaymentItemTarn } from './PostingItem';

export type AccountActivityGroupedFuturePaymentDetailsScenePayload = {
  accountCombinedKey: string;
  futurePaymentCombinedKey: string;
  combinedPostingOptions: CombinedPostingOptions;
};

const AccountActivityGroupedFuturePaymentDetails = ({
  route,
}: SceneProps<AccountActivityGroupedFuturePaymentDetailsScenePayload>) => {
  const { accountCombinedKey, futurePaymentCombinedKey, combinedPostingOptions } =
    route.params.payload;
  const details = useFuturePaymentDetails({ futurePaymentCombinedKey });
  const postings = useFuturePaymentCombinedPostingsRecursively({
    futurePaymentCombinedKey,
    numberOfTransactionsPerPage: 50,
  });
  const formatItem = useAccountFutureCombinedPaymentItemFormatter();
  const { futurePaymentItemPressHandler } = useActivityItemPressHandler(accountCombinedKey);

  return (
    <PostingGroup
      title={getActivityDetailsText(details.data) ?? combinedPostingOptions.transactionText}
      amount={combinedPostingOptions.combinedTransactionAmount}
      badgeSize="tiny"
      isLoading={details.isLoading}
      isLoadingPostings={postings.isLoading}
      postings={postings.data ?? []}
      error={postings.data ? null : postings.error}
      errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR}
      renderItem={(posting) => (
        <CombinedFuturePaymentItemTarn
          item={formatItem(posting)}
          onPress={(key) => futurePaymentItemPressHandler(key)}
        />
      )}
      color={colorScheme.mutedColors.mute2.bg.color}
      paddingBottom={100}
    />
  );
};

/** The payments that the bank will book as one. */
export const AccountActivityGroupedFuturePaymentDetailsScene = sceneConnect(
  AccountActivityGroupedFuturePaymentDetails,
  { sceneType: SceneType.ACCOUNT_ACTIVITY_GROUPED_FUTURE_PAYMENT_DETAILS },
);
