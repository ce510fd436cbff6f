import { fireEvent, screen } from '@testing-library/react';
import type { CurrencyCode } from '~/api/types/CurrencyCode';
import { openMainArea } from '~/app/testing/openMainArea';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { money } from '~/mocks/stubs/kit/amounts';
import { dataLoaderLifeInsuranceStub } from '~/mocks/stubs/totalEngagement/dataLoaderStubs';

const dataContext = {
  ...dataContextMockDK,
  features: [
    {
      name: SitecoreFeatureFlagName.DATA_LOADER_LIFE_INSURANCE,
      status: SitecoreFeatureFlagStatus.ENABLED,
    },
  ],
};

const insure = (annualPremium: number, insuranceNumber?: string, currency: CurrencyCode = 'DKK') =>
  dataLoaderLifeInsuranceStub({ annualPremium: money(annualPremium, currency), insuranceNumber });

it.each([
  ['premiums are added up', [insure(120.5, '1'), insure(30, '2')], '150,50 DKK'],
  ['a sum that can be wrong is not shown', [insure(120.5, '1'), insure(30)], ''],
  [
    'a premium that is not known leaves the others as they are',
    [insure(120.5, '1'), { insuranceNumber: '2' }],
    '',
  ],
  ['currencies are not added up', [insure(120.5, '1'), insure(30, '2', 'EUR')], ''],
  ['without insurances there is no sum', [], undefined],
])('%s', async (_, insurances, total) => {
  const { send } = await openMainArea({
    dataContext,
    prepareBank: (bank) =>
      bank.onGet(tarnTestEndpoints.LIST_DATA_LOADER_LIFE_INSURANCE_POLICIES).reply(200, insurances),
  });
  await send(AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB));
  fireEvent.click(await screen.findByRole('button', { name: 'Totalengagement' }));
  fireEvent.click(await screen.findByRole('button', { name: 'Livsforsikring' }));
  await screen.findByText(insurances.length > 0 ? '120,50 DKK' : 'Der er ingen livsforsikringer');
  expect(screen.queryByText('Samlet årlig præmie')?.nextSibling?.textContent).toBe(total);
});
