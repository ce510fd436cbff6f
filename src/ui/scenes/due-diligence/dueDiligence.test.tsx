import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { AuthApi } from '~/api/auth/AuthApi';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { createTestStore } from '~/app/testing/createTestStore';
import { TestPhone } from '~/app/testing/TestPhone';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { DemoModeActions } from '~/core/demoMode/demoModeReducer';
import { FeatureFlagsAction } from '~/core/featureFlags/featureFlagsReducer';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { LOGIN_MAIN_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { N5AuthNavigationContainer } from '~/ui/navigation5/auth/N5AuthNavigationContainer';
import navigationSaga from '~/ui/navigation5/navigationSaga';
import { getFormUrl, isFormPage } from './dueDiligenceForm';
import { getBodyHtml } from './dueDiligenceText';
import { handleOngoingDueDiligenceFlow } from './shared/handleOngoingDueDiligenceFlow';

const startStep = async () => {
  queryClient.clear();
  const { api } = createMockedVyxApi();
  const skip = jest.spyOn(api, 'skipOngoingDueDiligence');
  const authApi = new AuthApi({ baseUrl: 'https://auth.invalid', defaultHeaders: {} }, 'client');
  Object.assign(VyxApiProvider, { api, authApi });
  const { store, run } = createTestStore(navigationSaga);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  store.dispatch(
    SitecoreApiSagaActions.setFeatures([
      {
        name: SitecoreFeatureFlagName.ONGOING_DUE_DILIGENCE,
        status: SitecoreFeatureFlagStatus.ENABLED,
      },
    ]),
  );
  store.dispatch(DemoModeActions.activate());
  store.dispatch(FeatureFlagsAction.setFlags({ SsnPinLogin: false }));
  store.dispatch(AppStatusActions.changeArea(AppArea.AUTH));
  render(
    <TestPhone>
      <Provider store={store}>
        <VyxApiProvider>
          <N5AuthNavigationContainer />
        </VyxApiProvider>
      </Provider>
    </TestPhone>,
  );
  await act(async () => {});
  const step = run(handleOngoingDueDiligenceFlow, LOGIN_MAIN_ACTIVITY_ID);
  return { step, skip };
};

/** As the form's page tells the app where it goes. */
const moveTo = async (url: string) => {
  const frame = await screen.findByTitle<HTMLIFrameElement>('Web page');
  await act(async () => {
    window.dispatchEvent(
      new MessageEvent('message', {
        source: frame.contentWindow,
        data: { webView: 'move', data: url },
      }),
    );
  });
};

test('the customer answers one questionnaire, postpones the other, and the login goes on', async () => {
  const openWindow = jest.spyOn(window, 'open').mockReturnValue(null);
  const { step, skip } = await startStep();

  await screen.findByText('Welcome to the TIN flow');
  expect(screen.getAllByText(/Foreign phone number for/)).toHaveLength(2);
  expect(screen.queryByText('Senere')).toBeNull();
  fireEvent.click(screen.getByText('Start'));

  for (const url of ['javascript:alert(1)', 'data:text/html,a', 'file:///a', 'blob:https://a/1']) {
    await moveTo(url);
  }
  expect(openWindow).not.toHaveBeenCalled();
  await moveTo('https://bank.example/help');
  expect(openWindow).toHaveBeenCalledTimes(1);

  await moveTo('https://odd-redirect');
  await screen.findByText('Welcome to the LIAKAML flow');
  expect(step.isRunning()).toBe(true);
  await act(async () => fireEvent.click(screen.getByText('Senere')));
  await step.toPromise();
  expect(skip.mock.calls).toEqual([[{ type: 'LIAKAML' }]]);
});

test('only the form itself stays in the app', () => {
  const url = getFormUrl('https://bank.example/odd', 'TIN');
  expect(url).toBe('https://bank.example/odd?flowType=TIN&instanceArgs=https%3A%2F%2Fodd-redirect');
  expect(isFormPage(url)).toBe(true);
  expect(isFormPage('https://bank.example/terms')).toBe(false);
});

test.each([
  [[{ indicator_type: 105304, indicator_country: 'SE' }], '<li>Phone in Sweden</li>'],
  [[{ indicator_type: 1, indicator_country: 'SE' }], '<li>1 - Sweden</li>'],
  [[{ indicator_type: 105304, indicator_country: '<img>' }], '<li>Phone in &#60;img&#62;</li>'],
  [[{ indicator_type: 105304 }], '<li>Phone in -</li>'],
  [[{ indicator_type: 105304, indicator_country: '' }], '<li>Phone in -</li>'],
  [[{ indicator_country: 'SE' }], '<li>Sweden</li>'],
  [undefined, undefined],
])('the reasons %j read %s', (indicators, expected) => {
  const status = { type: 'TIN', remainingSkips: 0, indicators } as const;
  const labels = { indicators: [{ value: 105304, label: 'Phone in {{country}}' }] };
  expect(getBodyHtml(status, labels, [{ value: 'SE', label: 'Sweden' }])).toBe(
    expected ? `<br /><ul>${expected}</ul>` : '',
  );
});
