/*
 * Checks what the hook returns and reports when fetching the roles fails. The feature hangs on a
 * role, so the hook has to ask for the roles, and the cache holds either an earlier answer or
 * none.
 */
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { getRolesQueryKey } from '~/api/queries/users/useRoles';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import type { SitecoreFeature } from './SitecoreFeature';
import { SitecoreFeatureFlagName } from './SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from './useSitecoreFeatureFlag';

const name = SitecoreFeatureFlagName.PAYMENT_CARDS;
const feature = {
  name,
  status: 'conditional',
  conditions: [{ key: 'Role', value: 'CARDS', conditionType: 'enabledCondition' }],
} as SitecoreFeature;

// The query client is shared, so roles left by one row would otherwise answer the next.
afterEach(() => queryClient.clear());

// The earlier CARDS answer keeps the feature on and the failure quiet; without one the feature is
// off and the failure is reported.
it.each([
  { earlier: { userRoles: ['CARDS'] }, isOn: true, reports: 0 },
  { earlier: undefined, isOn: false, reports: 1 },
])(
  'with the earlier answer $earlier, a failed one makes $reports reports for all who ask',
  async ({ earlier, isOn, reports }) => {
    const { store, actions } = createTestStore();
    const features = [feature];
    store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext({ features })));
    const error = new Error('Out of order');
    const getRoles = jest.fn(() => Promise.reject(error));
    VyxApiProvider.api = { getRoles } as never;
    VyxApiProvider.authApi = {} as never;
    // The ancient time makes the earlier answer stale, so it is fetched again. Undefined data
    // leaves the cache empty.
    queryClient.setQueryData(getRolesQueryKey(), earlier, { updatedAt: 1 });

    const wrapper = ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <VyxApiProvider>{children}</VyxApiProvider>
      </Provider>
    );
    // Two calls stand for two askers: the second row expects one report, not two.
    const { result } = renderHook(
      () => [useSitecoreFeatureFlag(name), useSitecoreFeatureFlag(name)],
      { wrapper },
    );
    // Waits for the failure itself, since the cached answer gives the right result even before the
    // fetch has ended.
    await waitFor(() => expect(queryClient.getQueryState(getRolesQueryKey())?.error).toBe(error));
    expect(result.current).toEqual([isOn, isOn]);
    expect(actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR)).toEqual(
      Array(reports).fill(ErrorHandlerActions.throwError(error, NO_ACTION_ERROR_CONFIG)),
    );
  },
);
