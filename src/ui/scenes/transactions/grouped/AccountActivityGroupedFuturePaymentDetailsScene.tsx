import { useFuturePaymentCombinedPostingsRecursively } from '~/api/queries/futurePayments/useFuturePaymentCombinedPostings';
import { useFuturePaymentDetails } from '~/api/queries/futurePayments/useFuturePaymentDetails';
import { useErrorHandler } from '~/app/errors/useErrorHandler';
import { assertExists } from '~/app/store/assertExists';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { SceneType } from '~/ui/navigation5/SceneType';
import { type SceneProps, sceneConnect } from '~/ui/navigation5/sceneConnect';
import { getActivityDetailsText } from '../details/activityDetailsSummary';
import {
  type CombinedPostingOptions,
  useActivityItemPressHandler,
} from '../shared/useActivityItemPressHandler';
import { useAccountFutureCombinedPaymentItemFormatter } from '../shared/useFuturePaymentSection';
import { PostingGroup } from './PostingGroup';
import { CombinedFuturePaymentItemTarn } from './PostingItem';

type Payload = {
  accountCombinedKey: string;
  futurePaymentCombinedKey: string;
  combinedPostingOptions: CombinedPostingOptions;
};

const AccountActivityGroupedFuturePaymentDetails = ({ route }: SceneProps<Payload>) => {
  const { accountCombinedKey, futurePaymentCombinedKey, combinedPostingOptions } = assertExists(
    route.params.payload,
  );
  const details = useFuturePaymentDetails({ futurePaymentCombinedKey });
  const postings = useFuturePaymentCombinedPostingsRecursively({
    futurePaymentCombinedKey,
    numberOfTransactionsPerPage: 50,
  });
  useErrorHandler(postings.error);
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
