import { call, put, select, take } from 'typed-redux-saga';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { readPaymentCards } from '~/api/queries/cards/readPaymentCards';
import { getPaymentCardsQueryOptions } from '~/api/queries/cards/usePaymentCards';
import type { PaymentCard } from '~/api/types/cards';
import { isIos } from '~/base/config/deviceInfo';
import { readSetting } from '~/base/storage/readSetting';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import type { ActivityId } from '~/core/globalActivity/globalActivityReducer';
import { startGlobalActivity, stopGlobalActivity } from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { wallet } from '~/platform/wallet/wallet';
import { getAppleWalletIds } from '~/ui/scenes/cards/shared/walletData';
import { ApplePaySplashScreenFlowActions } from './ApplePaySplashScreenFlowActions';
import { isEligibleCard } from './isEligibleCard';
import { getEarlierShowings, type SplashShowings } from './splashShowings';

const getPaymentCards = async (agreements: readonly string[]) => {
  const { api, queryClient } = getVyxApi();
  return readPaymentCards(
    await queryClient.fetchQuery(getPaymentCardsQueryOptions(api, { agreements })),
  );
};

const checkAllCards = (cards: readonly PaymentCard[]) =>
  Promise.all(cards.map((card) => wallet.canAddPaymentCard(getAppleWalletIds(card))));

/** It is only an invitation: nobody is kept from the app because the cards can't be read. */
function* canAddAnyCard() {
  const agreements = yield* select(companySelectorSelector.selectedSelfServiceAgreements);
  try {
    const cards = yield* call(getPaymentCards, agreements);
    return (yield* call(checkAllCards, cards.filter(isEligibleCard))).includes(true);
  } catch (error) {
    yield* put(ErrorHandlerActions.throwError(error, SUPPRESS_ERROR_CONFIG));
    return false;
  }
}

function* applePaySplashScreenFlow(activityId: ActivityId, earlierShowings: number) {
  if (!(yield* call(canAddAnyCard))) {
    return;
  }
  const showings: SplashShowings = {
    lastShownDate: new Date().toISOString(),
    shownCount: earlierShowings + 1,
  };
  yield* call(storeSecurely, StorageKey.APPLE_PAY_SPLASH_SCREEN, showings);
  yield* call(stopGlobalActivity, activityId);
  yield* put(AppNavigationActions.navigateRequest(SceneProcedures.applePaySplashScreenScene()));
  yield* take(ApplePaySplashScreenFlowActions.COMPLETE);
  yield* call(startGlobalActivity, activityId);
}

/** A step of the login; returns once the customer has answered it, or had nothing to answer. */
export function* handleApplePaySplashScreenFlow(activityId: ActivityId) {
  const isOffered = yield* call(
    sitecoreFeatureFlagSaga,
    SitecoreFeatureFlagName.APPLE_PAY_SPLASH_SCREEN,
  );
  if (!isOffered || !isIos()) {
    return;
  }
  const showings = yield* call(readSetting<SplashShowings>, StorageKey.APPLE_PAY_SPLASH_SCREEN);
  const earlierShowings = getEarlierShowings(showings, new Date().toISOString());
  if (earlierShowings !== undefined) {
    yield* call(applePaySplashScreenFlow, activityId, earlierShowings);
  }
}
