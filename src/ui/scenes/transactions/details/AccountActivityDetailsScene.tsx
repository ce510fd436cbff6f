/*
 * Chooses which details screen to show for the activity that was passed in the route. Booked
 * transactions, future payments and reservations are passed on as keys, and their components load
 * the details themselves, while a Tink transaction travels whole in the payload. The component is
 * wrapped by sceneConnect, which ties it to its scene type.
 */
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import {
  type AccountActivityDetailsPayload,
  AccountActivityType,
} from '~/ui/views/account-activity/AccountActivityType';
import { ActivityDetailsFuturePayment } from './ActivityDetailsFuturePayment';
import { ActivityDetailsTarnTransaction } from './ActivityDetailsTarnTransaction';
import { ActivityDetailsTinkTransaction } from './ActivityDetailsTinkTransaction';
import { ActivityDetailsTransactionReservation } from './ActivityDetailsTransactionReservation';

const AccountActivityDetails = ({ route }: SceneProps<AccountActivityDetailsPayload>) => {
  // The account key and the combined posting flag sit beside the activity, not in it. The flag is
  // used for Tarn transactions alone.
  const { activity, accountCombinedKey, isPartOfCombinedPosting } = route.params.payload;
  switch (activity.type) {
    case AccountActivityType.TARN_TRANSACTION:
      return (
        <ActivityDetailsTarnTransaction
          transactionCombinedKey={activity.transactionCombinedKey}
          accountCombinedKey={accountCombinedKey}
          isPartOfCombinedPosting={isPartOfCombinedPosting}
        />
      );
    case AccountActivityType.FUTURE_PAYMENT:
      return (
        <ActivityDetailsFuturePayment
          futurePaymentCombinedKey={activity.futurePaymentCombinedKey}
          accountCombinedKey={accountCombinedKey}
        />
      );
    case AccountActivityType.TINK_TRANSACTION:
      // The transaction itself is handed over, since this branch has no key to load it by.
      return <ActivityDetailsTinkTransaction transaction={activity.transaction} />;
    case AccountActivityType.TRANSACTION_RESERVATION:
      return (
        <ActivityDetailsTransactionReservation
          reservationCombinedKey={activity.reservationCombinedKey}
        />
      );
    // Any other activity type renders nothing instead of failing.
    default:
      return null;
  }
};

/** Everything the bank knows of one payment, booked or still to come. */
export const AccountActivityDetailsScene = sceneConnect(AccountActivityDetails, {
  sceneType: SceneType.ACCOUNT_ACTIVITY_DETAILS,
});
