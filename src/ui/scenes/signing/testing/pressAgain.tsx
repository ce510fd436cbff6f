import { NavigationContext } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react';
import {
  type AxiosAdapter,
  AxiosError,
  type AxiosResponse,
  type InternalAxiosRequestConfig,
} from 'axios';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import { ApiProvider } from '~/api/provider/ApiContext';
import { queryClient } from '~/api/provider/queryClient';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { type ErrorConfig, ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { type EndpointKey, tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalStatus } from '~/ui/components/dialog/dialogConstants';
import { signingRoutes } from '../routes';

/** A hook that gives what the screen's button does, and the request that this sends. */
export type Write = readonly [name: string, endpoint: EndpointKey, useWrite: () => () => unknown];

export type Reply = 'silence' | readonly [status: number, body?: unknown];

type Signer = { resolve: () => void; reject: (error: unknown) => void };

/** How one attempt differs from one that goes well. */
export type Attempt = {
  answer?: Reply;
  bundle?: Reply;
  /** Whether the bank has the signature of a customer who closes the page. */
  status?: Reply;
  receipt?: Reply;
  /** The browser can't fetch the signing screen any more. */
  isCutOff?: boolean;
  /** What the customer does on the signing screen. */
  sign?: (signer: Signer) => void;
};

const operation = { uri: '1', permissions: ['Approve'], status: 'WAITING_FOR_SIGNING' };
export const bundle = { requestId: '7', requestIdType: 'id', isCompleted: false };
const signed = { isSuccess: true, type: 'giro', executionResult: {} };

const toResponse = (config: InternalAxiosRequestConfig, reply: Reply): AxiosResponse => {
  if (reply === 'silence') {
    throw new AxiosError('timeout', AxiosError.ECONNABORTED, config);
  }
  const [status, data] = reply;
  const response = { status, data, statusText: '', headers: {}, config };
  if (status >= 300) {
    throw new AxiosError('Refused', undefined, config, undefined, response);
  }
  return response;
};

/** The app's own mock back end, except for what is sent and signed here. */
const createBank = (endpoint: EndpointKey, attempt: Attempt) => {
  const { answer, bundle: signable, status, receipt } = attempt;
  const { api, httpInstance } = createMockedVyxApi();
  const replies: Partial<Record<string, Reply>> = {
    [tarnTestEndpoints[endpoint]]: answer ?? [
      200,
      { ...operation, bundleOperationsToApprove: [operation] },
    ],
    [tarnTestEndpoints.CREATE_SIGNING_BUNDLE]: signable ?? [
      200,
      { ...bundle, requiredAuthorizations: ['Sign'] },
    ],
    [tarnTestEndpoints.GET_SIGNING_BUNDLE_STATUS]: status,
    [tarnTestEndpoints.GET_SIGNING_BUNDLE_RECEIPT]: receipt ?? [200, { items: [signed] }],
  };
  const asked: (string | undefined)[] = [];
  const askMock = httpInstance.defaults.adapter as AxiosAdapter;
  httpInstance.defaults.adapter = async (config) => {
    const { urlTemplate = '' }: RequestConfiguration = config;
    asked.push(urlTemplate);
    const reply = replies[urlTemplate];
    return reply ? toResponse(config, reply) : askMock(config);
  };
  const countSent = () => asked.filter((path) => path === tarnTestEndpoints[endpoint]).length;
  return { api, countSent };
};

const titles: Partial<Record<string, string>> = {
  Information: 'waiting',
  'Ikke underskrevet': 'waiting',
  'Banken har ikke svaret endnu': 'unknown',
};

/** Where the customer is then. */
export type Way = 'here' | 'back' | 'home';
const ways: Partial<Record<string, Way>> = {
  [AppNavigationActions.GO_BACK]: 'back',
  [AppNavigationActions.CLOSE_OVERLAY]: 'back',
  [FlowSagaActions.POST_COMPANY_SELECTOR]: 'home',
};

/** Presses twice at once, then OK, and then once more: tells what was said and sent, and where that led. */
export const pressAgain = async ([, endpoint, useWrite]: Write, attempt: Attempt) => {
  const { store, actions } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale(Locale.DA_DK));
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  const { api, countSent } = createBank(endpoint, attempt);
  const navigation = { addListener: () => () => {}, isFocused: () => true } as never;
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <QueryClientProvider client={queryClient}>
        <ApiProvider value={api}>
          <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
        </ApiProvider>
      </QueryClientProvider>
    </Provider>
  );

  // No navigator shows the signing screen: the test answers in its place.
  let countSigned = 0;
  store.subscribe(() => {
    const signers = actions
      .map((action) => ('config' in action ? (action.config as { payload?: Signer }) : {}).payload)
      .filter((payload) => payload?.reject !== undefined);
    for (const signer of signers.slice(countSigned)) {
      countSigned += 1;
      (attempt.sign ?? (({ resolve }) => resolve()))(signer as Signer);
    }
  });

  // Yes to every question.
  jest.spyOn(Dialog, 'showModal').mockImplementation(async ({ buttons = [] }) => ({
    dialogId: 0,
    payload: { buttonId: buttons.at(-1)?.id, status: ModalStatus.BUTTON_PRESSED },
  }));
  const loadScreen = jest.spyOn(signingRoutes[SceneType.SIGNING], 'load');
  if (attempt.isCutOff) {
    loadScreen.mockRejectedValue(new Error('Offline'));
  }
  const { result } = renderHook(useWrite, { wrapper });
  const press = async (times: number) => {
    await Promise.all(Array.from({ length: times }, () => result.current()));
    await act(async () => undefined);
  };
  await press(2);
  const dialogs = actions
    .filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR)
    .map((action) => (action as { errorConfig?: ErrorConfig }).errorConfig);
  for (const dialog of dialogs) {
    [dialog?.retryAction ?? []].flat().forEach(store.dispatch);
  }
  const first = {
    said: dialogs.map((dialog) => titles[dialog?.modalTitle ?? ''] ?? 'refused'),
    leadsTo: actions.map(({ type }) => ways[type]).find(Boolean) ?? 'here',
  };
  const countFirst = countSent();
  await press(1);
  loadScreen.mockRestore();
  return { ...first, countSent: [countFirst, countSent()] };
};
