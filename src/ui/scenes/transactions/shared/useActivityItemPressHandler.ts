import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import {
  type AccountActivity,
  type AccountActivityDetailsPayload,
  AccountActivityType,
} from '~/ui/views/account-activity/AccountActivityType';
import type { AccountActivityItem } from '~/ui/views/account-activity/AccountListSection';
import { AccountTransactionType } from '~/ui/views/account-activity/AccountTransactionType';

/** What the list already knows of a future payment that stands for several. */
export type CombinedPostingOptions = {
  readonly isCombinedPosting: boolean;
  readonly bookingDate: string;
  readonly incoming: boolean;
  readonly futurePaymentCombinedKey: string;
  readonly transactionText: string;
  /** Written for the customer's language. */
  readonly combinedTransactionAmount: string;
};

/** Where the rows of an account's activity lead. */
export const useActivityItemPressHandler = (accountCombinedKey: string) => {
  const { navigatePushRequest, navigateOverlayRequest } = useAppNavigation();

  const showDetails = (
    activity: AccountActivity,
    options?: Pick<AccountActivityDetailsPayload, 'isPartOfCombinedPosting'>,
  ) => {
    const payload: AccountActivityDetailsPayload = { accountCombinedKey, activity, ...options };
    navigateOverlayRequest(SceneProcedures.accountActivityDetailsV2(payload));
  };

  const transactionItemPressHandler = (item: AccountActivityItem) => {
    if (item.type === AccountTransactionType.RESERVATION) {
      const { reservationCombinedKey } = item;
      showDetails({ type: AccountActivityType.TRANSACTION_RESERVATION, reservationCombinedKey });
    } else if (item.type === AccountTransactionType.STANDARD && item.isCombinedPosting) {
      navigatePushRequest(
        SceneProcedures.accountActivityGroupedPaymentDetails({
          accountCombinedKey,
          activity: item,
        }),
      );
    } else if (item.type === AccountTransactionType.STANDARD) {
      const { transactionCombinedKey } = item;
      showDetails({ type: AccountActivityType.TARN_TRANSACTION, transactionCombinedKey });
    }
  };

  const futurePaymentItemPressHandler = (
    futurePaymentCombinedKey: string,
    combinedPostingOptions?: CombinedPostingOptions,
  ) => {
    if (combinedPostingOptions?.isCombinedPosting) {
      navigatePushRequest(
        SceneProcedures.accountActivityGroupedFuturePaymentDetails({
          accountCombinedKey,
          combinedPostingOptions,
          futurePaymentCombinedKey,
        }),
      );
    } else {
      showDetails({ type: AccountActivityType.FUTURE_PAYMENT, futurePaymentCombinedKey });
    }
  };

  const subCombinedPostingItemPressHandler = (transactionCombinedKey: string) =>
    showDetails(
      { type: AccountActivityType.TARN_TRANSACTION, transactionCombinedKey },
      { isPartOfCombinedPosting: true },
    );

  return {
    transactionItemPressHandler,
    futurePaymentItemPressHandler,
    subCombinedPostingItemPressHandler,
  };
};
