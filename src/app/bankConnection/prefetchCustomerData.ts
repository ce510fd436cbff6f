import { all, call, put, select } from 'typed-redux-saga';
import { isTarnAccountHolder } from '~/api/guards/accountGuards';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { fetchTarnAccountHolders } from '~/api/queries/accountHolders/useTarnAccountHolders';
import { tarnAccountsQueryOptions } from '~/api/queries/accounts/useTarnAccounts';
import { notificationsCountQueryOptions } from '~/api/queries/notifications/useNotificationsCount';
import { fetchBankDays } from '~/api/queries/payments/useBankDays';
import { fetchForeignTransferDays } from '~/api/queries/payments/useForeignTransferDays';
import { getTransactionLimitQueryOptions } from '~/api/queries/payments/useTransactionLimit';
import { fetchRoles } from '~/api/queries/users/useRoles';
import { getUserActivityQueryOptions } from '~/api/queries/users/useUserActivity';
import { fetchUserInformation } from '~/api/queries/users/useUserInformation';
import { CurrencySagaActions } from '~/api/requests/currencies/currencySaga';
import { createLogger } from '~/base/createLogger';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { chooseSavedSelection } from '~/core/accountHolders/storeAccountHolderSelection';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { sitecoreFeatureFlagSaga } from '~/core/featureFlags/sitecoreFeatureFlagSaga';
import { putAndCatchError } from '~/core/requests/putAndWait';

const logger = createLogger('backgroundFetchingSaga');

// The prefetches of the query cache that are not awaited never fail: who needs the data later asks
// again, and reports.

/** The home screen opens with the accounts of those for whom the customer acted last. */
function* prefetchAccounts() {
  const current = yield* call(fetchTarnAccountHolders);
  const saved = yield* call(chooseSavedSelection, current);
  const holders = saved.filter(isTarnAccountHolder);
  if (holders.length > 0) {
    const { api, queryClient } = getVyxApi();
    void queryClient.prefetchQuery(tarnAccountsQueryOptions(api, queryClient, holders));
  }
}

/** What the login steps and the first screen ask for. */
export function* prefetchInitialCustomerData() {
  try {
    yield* all([call(prefetchAccounts), call(fetchRoles), call(fetchUserInformation)]);
  } catch (error) {
    logger.warn('Unable to prefetch the customer data', error);
  }
}

export function* prefetchNotificationsCount() {
  const { api, queryClient } = getVyxApi();
  const agreements = yield* select(companySelectorSelector.selectedSelfServiceAgreements);
  void queryClient.prefetchQuery(notificationsCountQueryOptions(api, { agreements }));
}

function* prefetchBankDays() {
  try {
    yield* all([call(fetchForeignTransferDays), call(fetchBankDays)]);
  } catch (error) {
    // By default OK would run the last login steps again, this one included: without the bank days
    // nobody would get past the dialog.
    yield* put(ErrorHandlerActions.throwError(error, NO_ACTION_ERROR_CONFIG));
  }
}

const prefetchUserActivity = () => {
  const { api, queryClient } = getVyxApi();
  void queryClient.prefetchQuery(getUserActivityQueryOptions(api));
};

function* prefetchTransactionLimit() {
  try {
    if (yield* call(sitecoreFeatureFlagSaga, SitecoreFeatureFlagName.TRANSFER_LIMIT)) {
      const { api, queryClient } = getVyxApi();
      void queryClient.prefetchQuery(getTransactionLimitQueryOptions(api));
    }
  } catch (error) {
    logger.warn('Unable to tell whether there is a transfer limit', error);
  }
}

/** What the main area asks for. */
export function* prefetchInitialDashboardData() {
  yield* all([
    call(() => putAndCatchError(CurrencySagaActions.listCurrencies, {})),
    call(prefetchNotificationsCount),
    call(prefetchBankDays),
    call(prefetchUserActivity),
    call(prefetchTransactionLimit),
  ]);
}
