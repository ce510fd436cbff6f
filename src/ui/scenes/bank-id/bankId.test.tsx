import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { BankIdNorwayStatus } from '~/api/types/bankId';
import { Locale } from '~/api/types/Locale';
import { GlobalActivityContainer } from '~/app/overlays/GlobalActivityContainer';
import { openMainArea } from '~/app/testing/openMainArea';
import { prepareDevice } from '~/app/testing/startTestApp';
import { TestPhone } from '~/app/testing/TestPhone';
import { StorageKey } from '~/base/storage/StorageKey';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { SitecoreFeatureFlagStatus } from '~/core/featureFlags/SitecoreFeature';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import globalActivitySaga from '~/core/globalActivity/globalActivitySaga';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { N5MainTabNavigationRoutes } from '~/core/navigation/routeNames';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockNO } from '~/mocks/dataContext/dataContextMockNO';
import { dataContextMockSE } from '~/mocks/dataContext/dataContextMockSE';
import { listBankIdNoResponseStub } from '~/mocks/stubs/bankId/bankIdNorway';
import { acquireBankIdAccessStub } from '~/mocks/stubs/bankId/bankIdSweden';
import { authBrowser } from '~/platform/authBrowser/authBrowser';
import { DialogView } from '~/ui/components/dialog/DialogView';
import dialogSagas from '~/ui/components/dialog/dialogSagas';

const openBankId = async (options: Parameters<typeof openMainArea>[0]) => {
  const app = await openMainArea({ ...options, routines: [dialogSagas, globalActivitySaga] });
  render(
    <TestPhone>
      <Provider store={app.store}>
        <GlobalActivityContainer />
        <DialogView />
      </Provider>
    </TestPhone>,
  );
  await app.send(
    SitecoreApiSagaActions.setFeatures([
      {
        name: SitecoreFeatureFlagName.BANK_ID_ADMINITRATION_ORDER,
        status: SitecoreFeatureFlagStatus.ENABLED,
      },
    ]),
    LocaleReducerActions.setLocale(Locale.SV_SE),
    AppNavigationActions.navigateTabRequest(N5MainTabNavigationRoutes.N5_MENU_TAB),
  );
  await app.send(AppNavigationActions.navigateRequest(SceneProcedures.bankIdScene()));
  return {
    ...app,
    getErrors: () => app.actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR),
  };
};

const press = async (role: string, name: string) => {
  const control = (await screen.findAllByRole(role, { name })).at(-1) as HTMLElement;
  await act(async () => void fireEvent.click(control));
};

afterEach(() => {
  cleanup();
  jest.restoreAllMocks();
});

test('a Norwegian customer blocks the BankID, once that is confirmed', async () => {
  const blocked: unknown[] = [];
  const validity = { validFrom: '2023-04-18', validTo: '2025-04-18' };
  await openBankId({
    dataContext: dataContextMockNO,
    prepareBank: (adapter) => {
      adapter.onGet(tarnTestEndpoints.LIST_BANK_ID_NORWAY).reply(() => {
        const status = blocked.length > 0 ? BankIdNorwayStatus.BLOCKED : 'ACTIVATED';
        return [200, { ...listBankIdNoResponseStub(), ...validity, status }];
      });
      adapter.onPost(tarnTestEndpoints.BLOCK_NORWAY_BANK_ID).reply(({ data }) => {
        blocked.push(JSON.parse(data));
        return [200, {}];
      });
    },
  });
  await screen.findByText('2023-04-18 - 2025-04-18', { exact: false });

  await press('button', 'Block BankID');
  await press('button', 'Cancel');
  expect(blocked).toEqual([]);

  await press('button', 'Block BankID');
  await press('button', 'Block');
  await screen.findByText('Blocked');
  expect(blocked).toEqual([{ bankId: '9710-123456' }]);
  const button = await screen.findByRole('button', { name: 'Block BankID' });
  expect(button.getAttribute('aria-disabled')).toBe('true');
});

test('a BankID that is gone once it is blocked is not shown as one that can be used', async () => {
  const active = { ...listBankIdNoResponseStub(), status: BankIdNorwayStatus.ACTIVATED };
  const answers: [number, object?][] = [[200, active]];
  await openBankId({
    dataContext: dataContextMockNO,
    prepareBank: (adapter) => {
      adapter.onGet(tarnTestEndpoints.LIST_BANK_ID_NORWAY).reply(() => answers.shift() ?? [404]);
      adapter.onPost(tarnTestEndpoints.BLOCK_NORWAY_BANK_ID).reply(200, {});
    },
  });
  await press('button', 'Block BankID');
  await press('button', 'Block');
  await screen.findByRole('button', { name: 'Bestill' });
  expect(screen.queryByRole('button', { name: 'Block BankID' })).toBeNull();
});

test.each([
  [404, 0],
  [500, 1],
])('after status %s the customer may order a BankID, and sees %s errors', async (status, count) => {
  const { getErrors } = await openBankId({
    dataContext: dataContextMockNO,
    prepareBank: (adapter) => {
      adapter.onGet(tarnTestEndpoints.LIST_BANK_ID_NORWAY).reply(status);
    },
  });
  await screen.findByRole('button', { name: 'Bestill' });
  expect(getErrors()).toHaveLength(count);
});

// The bank may be done with the order before it is asked again.
test.each(['SIGNING_COMPLETED', 'ORDER_COMPLETED'])(
  'a Norwegian customer orders a BankID, and hears when the bank answers %s',
  async (outcome) => {
    jest.spyOn(authBrowser, 'openAuth').mockResolvedValue({ type: 'success', url: 'bank://' });
    let noticeSignature = () => {};
    const isNoticed = new Promise<void>((resolve) => {
      noticeSignature = resolve;
    });
    const statuses = ['READY_FOR_SIGNING'];
    const order = jest.fn((): [number, object] => [200, { processId: '1' }]);
    const { send } = await openBankId({
      dataContext: dataContextMockNO,
      prepareBank: (adapter) => {
        adapter.onGet(tarnTestEndpoints.LIST_BANK_ID_NORWAY).reply(404);
        adapter.onPost(tarnTestEndpoints.ORDER_BANK_ID_NORWAY).reply(order);
        adapter.onPost(tarnTestEndpoints.ORDER_STATUS_BANK_ID_NORWAY).reply(async () => {
          const status = statuses.shift() ?? outcome;
          await (status === outcome && isNoticed);
          return [200, { status, signingUrl: 'https://sign.invalid' }];
        });
      },
    });
    await press('button', 'Bestill');
    await press('button', 'Order BankID');
    await screen.findByRole('button', { name: 'Signer' });
    // Whoever looks at their address once more goes on with the same order.
    await send(AppNavigationActions.goBack());
    await press('button', 'Order BankID');
    await press('button', 'Signer');
    // Until the bank has answered again, nobody is asked to sign once more.
    await waitFor(() => expect(screen.queryByRole('button', { name: 'Signer' })).toBeNull());
    noticeSignature();
    await screen.findByText('BankID ordered');
    expect(order).toHaveBeenCalledTimes(1);
  },
);

test('a BankID whose order nobody can follow is not ordered again', async () => {
  const { getErrors } = await openBankId({
    dataContext: dataContextMockNO,
    prepareBank: (adapter) => {
      adapter.onGet(tarnTestEndpoints.LIST_BANK_ID_NORWAY).reply(404);
      adapter.onPost(tarnTestEndpoints.ORDER_BANK_ID_NORWAY).reply(200, {});
    },
  });
  await press('button', 'Bestill');
  await press('button', 'Order BankID');
  await waitFor(() => expect(screen.queryByText('Order BankID')).toBeNull());
  expect(getErrors()).toMatchObject([{ errorConfig: { modalTitle: 'Banken har inte svarat än' } }]);
});

/** The customer accepts the terms of a new BankID. `grant` is the answer to the order. */
const orderInSweden = async (grant: Promise<void> = Promise.resolve()) => {
  await prepareDevice({ [StorageKey.MACHINE_ID]: 'this phone' });
  const openWindow = jest.spyOn(window, 'open').mockReturnValue(null);
  const acquired: unknown[] = [];
  const app = await openBankId({
    dataContext: dataContextMockSE,
    prepareBank: (adapter) => {
      const term = { termCombinedKey: 'term', termHeader: 'Terms', termAcceptButtonText: 'Accept' };
      adapter.onPost(tarnTestEndpoints.LIST_TERMS).reply(200, { terms: [term] });
      adapter
        .onPost(tarnTestEndpoints.GIVE_CONSENT)
        .reply(200, { bundleId: '1', bundleStatus: 'COMPLETED' });
      adapter.onPost(tarnTestEndpoints.GRANT_BANK_ID_ACCESS).reply(async () => {
        await grant;
        return [200, { bundleId: '2', bundleStatus: 'COMPLETED', uri: 'order' }];
      });
      adapter.onPost(tarnTestEndpoints.ACQUIRE_BANK_ID_ACCESS).reply(({ data }) => {
        acquired.push(JSON.parse(data));
        return [200, acquireBankIdAccessStub()];
      });
    },
  });
  await press('button', 'Skaffa BankID');
  await press('switch', 'Accept');
  await press('button', 'Gem');
  return { ...app, openWindow, acquired };
};

test('a Swedish customer accepts the terms and gets a BankID in its own app', async () => {
  const { openWindow, acquired, getErrors } = await orderInSweden();
  await waitFor(() => expect(openWindow).toHaveBeenCalled());
  expect(acquired).toEqual([{ uri: 'order', mobileHardwareId: 'this phone' }]);
  expect(openWindow.mock.calls[0]?.[0]).toMatch(
    /^https:\/\/app\.bankid\.invalid\/\?activationtoken=.*&redirect=\w*:\/\/$/,
  );
  expect(getErrors()).toEqual([]);
});

test('a BankID is ordered once at a time, and not fetched after a logout', async () => {
  let answer = () => {};
  const { openWindow, acquired } = await orderInSweden(
    new Promise((resolve) => {
      answer = resolve;
    }),
  );
  await waitFor(() => expect(screen.queryByRole('button', { name: 'Skaffa BankID' })).toBeNull());
  cleanup();
  answer();
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(acquired).toEqual([]);
  expect(openWindow).not.toHaveBeenCalled();
});
