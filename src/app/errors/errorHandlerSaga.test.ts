import { CancelledError } from '@tanstack/react-query';
import { AxiosError, type AxiosResponse, type InternalAxiosRequestConfig } from 'axios';
import { InvalidatedBiometricsError } from '~/api/auth/InvalidatedBiometricsError';
import { TokenError } from '~/api/auth/TokenError';
import { SessionEndedError } from '~/api/client/customerSession';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { ApiSagaActions } from '~/api/requests/ApiSagaActions';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { SharedAppError } from '~/base/errors/errors';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import type { ErrorLabel } from '~/content/dataContext/ErrorLabel';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { type ErrorConfig, ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { DialogActions } from '~/ui/components/dialog/DialogActions';
import type { ModalOptions } from '~/ui/components/dialog/DialogOptions';
import errorHandlerSaga from './errorHandlerSaga';

const errorLabels: ErrorLabel[] = [
  { type: 'globalErrorCode', code: 'UNKNOWN', title: 'Sorry', message: 'Something failed' },
  { type: 'globalErrorCode', code: 'TIMEOUT', title: 'Slow', message: 'Too slow' },
  { type: 'vyxApiErrorCode', code: 'EB1', title: 'Blocked', message: 'The account is blocked' },
  {
    type: 'appErrorCode',
    code: 'InvalidatedBiometrics',
    title: 'New finger',
    message: 'Log in again',
  },
];

const createHttpError = (response?: Partial<AxiosResponse>) => {
  const config = {
    baseURL: 'https://bank.invalid',
    url: '/accounts?pin=1234',
    headers: { Authorization: 'Bearer token-1' },
    data: '{"amount":"form-1"}',
  } as unknown as InternalAxiosRequestConfig;
  return new AxiosError('It failed', 'E', config, undefined, response as AxiosResponse);
};

const setUp = ({ area = AppArea.MAIN as AppArea, isOnline = true, hasContent = true } = {}) => {
  jest.spyOn(navigator, 'onLine', 'get').mockReturnValue(isOnline);
  const { store, actions } = createTestStore(errorHandlerSaga);
  Dialog.setStore(store);
  store.dispatch(AppStatusActions.changeArea(area));
  store.dispatch(LocaleReducerActions.setLocale(Locale.NN_NO));
  if (hasContent) {
    const context = createTestDataContext({ labels: { errors: errorLabels } });
    store.dispatch(SitecoreApiSagaActions.dataContextSuccess(context));
  }
  actions.length = 0;

  const settle = () => new Promise((resolve) => setTimeout(resolve));
  const getDialogs = () =>
    actions.filter(
      (action): action is ReturnType<typeof DialogActions.showDialogRequest> =>
        action.type === DialogActions.SHOW_DIALOG_REQUEST,
    );
  return {
    store,
    actions,
    settle,
    getTypes: () => actions.map(({ type }) => type),
    getDialogs: () => getDialogs().map(({ dialog }) => dialog.options as ModalOptions),
    throwError: async (...args: Parameters<typeof ErrorHandlerActions.throwError>) => {
      store.dispatch(ErrorHandlerActions.throwError(...args));
      await settle();
    },
    /** What follows the press of a button; without one, the dialog is closed otherwise. */
    press: async (buttonId?: string, dialog = -1) => {
      const before = actions.length;
      const response = { dialogId: 0, payload: { buttonId, status: 'any' } as never };
      getDialogs().at(dialog)?.resolve(response);
      await settle();
      return actions.slice(before);
    },
  };
};

const ok = 'errorHandlerSagaOK';

afterEach(() => jest.restoreAllMocks());

it.each([
  [AppArea.MAIN, { type: 'flowSaga/POST_COMPANY_SELECTOR' }],
  [AppArea.AUTH, { type: 'flowSaga/LOGOUT', cause: 2 }],
])(
  'an error without configuration in the area %s offers the way on from there',
  async (area, next) => {
    const { throwError, press } = setUp({ area });
    await throwError(new Error('x'), () => undefined);
    expect(await press(ok)).toEqual([expect.objectContaining(next)]);
  },
);

const retry = { type: 'retry' };
const button = (id: string) => ({ id, title: id, type: 'normal' }) as const;

it.each<[string, ErrorConfig, string | undefined, string[]]>([
  ['OK', { retryAction: [retry, { type: 'more' }] }, ok, ['retry', 'more']],
  ['no button', { retryAction: retry }, undefined, []],
  [
    'a button with an action',
    { actionButtons: [[button('a'), { type: 'a' }]], retryAction: retry },
    'a',
    ['a'],
  ],
  [
    'no button of several',
    { actionButtons: [[button('a'), { type: 'a' }]], retryAction: retry },
    undefined,
    ['retry'],
  ],
])('%s puts its actions', async (_name, config, buttonId, expected) => {
  const { throwError, press } = setUp();
  const onDismiss = jest.fn();
  await throwError(new Error('x'), { ...config, onDismiss });
  expect((await press(buttonId)).map(({ type }) => type)).toEqual(expected);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it('outlives a callback that fails', async () => {
  const { throwError, press, getDialogs } = setUp();
  const fail = () => {
    throw new Error('broken screen');
  };
  const onDismiss = jest.fn();
  await throwError(new Error('x'), { callbackButtons: [[button('a'), fail]], onDismiss });
  await press('a');
  expect(onDismiss).toHaveBeenCalled();
  await throwError(new Error('y'), fail);
  expect(getDialogs()).toHaveLength(2);
});

describe('the dialog', () => {
  const blocked = new VyxApiError('Blocked', 'EB1', createHttpError({ status: 400 }));
  const timeout = new VyxApiError('Timeout', 'TIMEOUT', createHttpError());

  it.each<[string, unknown, Parameters<typeof setUp>[0], object]>([
    [
      'has the bank’s words for a code, and no details',
      blocked,
      {},
      {
        title: 'Blocked',
        details: undefined,
        note: expect.stringMatching(/^Version: .+ \nSession: \w+$/),
      },
    ],
    [
      'has the general words for other errors',
      new Error('x'),
      {},
      { title: 'Sorry', details: 'Error: x' },
    ],
    [
      'tells what is missing where the bank has no words',
      timeout,
      {},
      {
        title: 'Error',
        details: expect.stringMatching(/Error code: TIMEOUT$/),
        note: expect.stringMatching(/^n\/a\nVersion/),
      },
    ],
    ['comes without any content', new Error('x'), { hasContent: false }, { title: 'Error' }],
    [
      'tells that the device is offline',
      new TokenError('x', undefined),
      { isOnline: false },
      { title: 'Not connected', icon: 'wifiOff', details: undefined },
    ],
    [
      'tells so where the file of a screen can’t be fetched',
      Object.assign(new Error('x'), { name: 'AsyncRequireError' }),
      { isOnline: false },
      { title: 'Not connected', icon: 'wifiOff' },
    ],
    ['calls no other error offline', new Error('x'), { isOnline: false }, { title: 'Sorry' }],
  ])('%s', async (_name, error, situation, expected) => {
    const { throwError, getDialogs } = setUp(situation);
    await throwError(error);
    expect(getDialogs()).toEqual([expect.objectContaining(expected)]);
  });

  it('shows no secret among its details', async () => {
    const { throwError, getDialogs } = setUp({ hasContent: false });
    const data = { reason: 'unknown', refresh_token: 'token-2' };
    await throwError(new VyxApiError('x', 'EB2', createHttpError({ status: 400, data })));
    const shown = JSON.stringify(getDialogs());
    expect(shown).toContain('https://bank.invalid/accounts');
    expect(shown).toContain('unknown');
    expect(shown).not.toMatch(/1234|token-1|token-2|form-1/);
  });
});

it('a failed renewal leads to the login without a dialog', async () => {
  const { throwError, getTypes } = setUp();
  await throwError(new TokenError('x', undefined), { retryAction: retry });
  expect(getTypes()).toEqual([
    ErrorHandlerActions.THROW_ERROR,
    TrackingActions.ERROR,
    'flowSaga/REDIRECT_TO_BIOMETRIC_LOGON',
  ]);
});

it.each([
  ['silent', undefined],
  ['closed', { status: 503 }],
  ['asked too often', { status: 429 }],
])(
  'nobody is logged out because the access provider is %s for a while',
  async (_case, response) => {
    const { throwError, getTypes, getDialogs } = setUp();
    const renewal = new TokenError('x', createHttpError(response));
    const { ACCESS_TOKEN_RENEWAL_FAILED } = VyxApiErrorCode;
    await throwError(new VyxApiError('x', ACCESS_TOKEN_RENEWAL_FAILED, renewal));
    expect(getDialogs()).toHaveLength(1);
    expect(getTypes()).not.toContain('flowSaga/REDIRECT_TO_BIOMETRIC_LOGON');
  },
);

it('changed biometrics require the national scheme', async () => {
  const { throwError, getDialogs, press } = setUp();
  await throwError(new InvalidatedBiometricsError(), { suppress: true });
  expect(getDialogs()).toEqual([
    expect.objectContaining({ title: 'New finger', icon: 'fingerprint' }),
  ]);
  expect(getDialogs()[0]).not.toHaveProperty('note');
  expect(await press(ok)).toEqual([
    { type: 'flowSaga/LOGOUT_AND_REQUIRE_NATIONAL_SCHEME', preserveBasics: true },
  ]);
});

it('whom changed biometrics log out hears first what has become of their payment', async () => {
  const { throwError, getDialogs } = setUp();
  await throwError(new InvalidatedBiometricsError(), {
    modalMessage: 'The payment waits',
    mustBeRead: true,
  });
  expect(getDialogs()).toEqual([
    expect.objectContaining({ title: 'New finger', message: 'The payment waits\n\nLog in again' }),
  ]);
});

it('only the newest dialog that leads on stays and counts; the others leave it alone', async () => {
  const { actions, throwError, getDialogs, press } = setUp();
  await throwError(new Error('first'), { retryAction: { type: 'first' } });
  await throwError(new Error('second'), { retryAction: { type: 'second' } });
  expect(actions.filter(({ type }) => type === DialogActions.REMOVE)).toEqual([
    DialogActions.remove(getDialogs()[0]?.id ?? ''),
  ]);
  await throwError(new Error('silent'), { suppress: true });
  await throwError(new Error('to be read'), NO_ACTION_ERROR_CONFIG);
  expect(await press(ok, 0)).toEqual([]);
  expect(await press(ok, 1)).toEqual([{ type: 'second' }]);
});

it('no later error takes away what must be read', async () => {
  const { throwError, getDialogs, getTypes, press } = setUp();
  await throwError(new Error('paid?'), { retryAction: retry, mustBeRead: true });
  await throwError(new Error('no list'), { retryAction: { type: 'second' } });
  expect(getDialogs()).toHaveLength(2);
  expect(getTypes()).not.toContain(DialogActions.REMOVE);
  expect(await press(ok, 0)).toEqual([retry]);
});

it('an error that several report has one dialog, which leads on if one of them does', async () => {
  const { throwError, getDialogs, getTypes, press } = setUp();
  const error = new Error('x');
  await throwError(error, NO_ACTION_ERROR_CONFIG);
  await throwError(error, NO_ACTION_ERROR_CONFIG);
  expect(getDialogs()).toHaveLength(1);
  await throwError(error, { retryAction: retry });
  await throwError(error, NO_ACTION_ERROR_CONFIG);
  expect(getDialogs()).toHaveLength(2);
  expect(getTypes()).toContain(DialogActions.REMOVE);
  expect(await press(ok)).toEqual([retry]);
});

it('an outage that makes several reads fail has one dialog, and all of them are tracked', async () => {
  const { store, actions, throwError, getDialogs, press } = setUp();
  const fail = (code: string) => new VyxApiError(code, code, createHttpError());
  await throwError(fail('UNKNOWN'), NO_ACTION_ERROR_CONFIG);
  await throwError(fail('UNKNOWN'), NO_ACTION_ERROR_CONFIG);
  expect(getDialogs()).toHaveLength(1);
  expect(actions.filter(({ type }) => type === TrackingActions.ERROR)).toHaveLength(2);

  await throwError(fail('UNKNOWN'), { ...NO_ACTION_ERROR_CONFIG, modalTitle: 'Not paid' });
  await throwError(fail('EB1'), NO_ACTION_ERROR_CONFIG);
  expect(getDialogs()).toHaveLength(3);
  await press(ok, 0);
  await throwError(fail('UNKNOWN'), NO_ACTION_ERROR_CONFIG);
  expect(getDialogs()).toHaveLength(4);
  // As a logout does.
  store.dispatch(DialogActions.clearAll());
  await throwError(fail('UNKNOWN'), NO_ACTION_ERROR_CONFIG);
  expect(getDialogs()).toHaveLength(5);
});

it.each([
  new SessionEndedError('x'),
  new CancelledError(),
  new SharedAppError('x', 'UNABLE_TO_FETCH_CONSENTS', new SessionEndedError('x')),
])('nobody hears of what a logout has ended (%s)', async (error) => {
  const { store, settle, throwError, getTypes } = setUp({ area: AppArea.AUTH });
  await throwError(error);
  store.dispatch(ApiSagaActions.unhandledError(error));
  await settle();
  expect(getTypes()).toEqual([ErrorHandlerActions.THROW_ERROR, ApiSagaActions.UNHANDLED_ERROR]);
});

it('missing consents switch accounts in other banks off, silently', async () => {
  const { store, settle, getTypes } = setUp();
  const error = new SharedAppError('x', 'UNABLE_TO_FETCH_CONSENTS', undefined);
  store.dispatch(ApiSagaActions.unhandledError(error));
  await settle();
  expect(store.getState().appStatus.unavailableServices).toEqual(['Psd2']);
  expect(getTypes()).toContain(TrackingActions.ERROR);
  expect(getTypes()).not.toContain(DialogActions.SHOW_DIALOG_REQUEST);
});

it('OK fetches the content again after it failed', async () => {
  const { store, settle, press } = setUp({ hasContent: false });
  const fetch = SitecoreApiSagaActions.fetchKillSwitch(SitecoreFetchingPriority.HIGH);
  store.dispatch(SitecoreApiSagaActions.killSwitchFailed(new Error('x'), fetch));
  await settle();
  expect(await press(ok)).toEqual([fetch]);
});
