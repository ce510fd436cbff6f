import { act, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { AxiosError, type AxiosResponse } from 'axios';
import { Provider } from 'react-redux';
import { createBiometriManager } from '~/api/auth/createBiometriManager';
import { InvalidatedBiometricsError } from '~/api/auth/InvalidatedBiometricsError';
import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { createTestStore } from '~/app/testing/createTestStore';
import { StorageKey } from '~/base/storage/StorageKey';
import { storeSecurely } from '~/base/storage/secureDeviceStorage';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';
import { createSoftwareBiometrics } from '~/platform/biometrics/testing/createSoftwareBiometrics';
import type { WebViewProps } from '~/platform/webView/types';
import { SigningError } from '../shared/signingErrors';
import { BiometricSigning } from './BiometricSigning';

let mockPhone: ReturnType<typeof createSoftwareBiometrics>;
jest.mock('~/platform/biometrics/biometricModule', () => ({
  get biometricModule() {
    return mockPhone.module;
  },
}));

let mockSignerPage: WebViewProps | undefined;
jest.mock('~/ui/components/web-view/WebView', () => ({
  WebView: (props: WebViewProps) => {
    if ('uri' in props.source) {
      mockSignerPage = props;
    }
    return null;
  },
}));

afterEach(() => jest.useRealTimers());

const showText = async () => {
  mockSignerPage = undefined;
  mockPhone = createSoftwareBiometrics();
  await mockPhone.module.createEnrolPackage();
  await storeSecurely(StorageKey.SIGNING_ENROLMENT_ID, 'enrolment');
  const { api } = createMockedVyxApi();
  const approve = jest.spyOn(api, 'biometricApproveSignature');
  VyxApiProvider.api = api;
  VyxApiProvider.authApi = { baseUrl: 'https://access.invalid' } as never;
  VyxApiProvider.biometricManager = createBiometriManager(api, {
    promptTitle: '',
    promptCancelText: '',
  });
  const { store } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale('da-DK'));
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  const outcome = { onSuccess: jest.fn(), onError: jest.fn() };
  const bundle = { requestId: '7', requestIdType: 'bundleId', version: 'v1' } as never;
  render(
    <Provider store={store}>
      <VyxApiProvider>
        <BiometricSigning bundle={bundle} onBegin={() => {}} {...outcome} />
      </VyxApiProvider>
    </Provider>,
  );
  const button = await screen.findByRole('button', { name: 'Godkend' });
  const confirm = () => act(async () => fireEvent.click(button));
  return { ...outcome, approve, confirm };
};

const waitForSignerPage = async () => {
  await waitFor(() => expect(mockSignerPage).toBeDefined());
  return mockSignerPage as WebViewProps;
};

const post = async (message: string) => {
  const page = await waitForSignerPage();
  await act(async () => page.onMessage?.(message));
};

const signature = JSON.stringify({ type: 'success', signature: 'signed' });

test('a text confirmed with a finger is signed once', async () => {
  const { confirm, approve, onSuccess } = await showText();
  await confirm();
  await post(signature);
  await post(signature);
  await waitFor(() => expect(onSuccess).toHaveBeenCalledTimes(1));
  expect(approve.mock.calls).toEqual([[expect.objectContaining({ Signature: 'signed' })]]);
});

test('whoever cancels the prompt can confirm again', async () => {
  const { confirm, onError } = await showText();
  jest.spyOn(mockPhone.module, 'createSigningPackage').mockResolvedValueOnce(' ');
  await confirm();
  expect(mockSignerPage).toBeUndefined();
  await confirm();
  await waitForSignerPage();
  expect(onError).not.toHaveBeenCalled();
});

test('the caller can tell that the fingers known to the phone have changed', async () => {
  const { confirm, onError } = await showText();
  mockPhone.owner.isChanged = true;
  await confirm();
  await waitFor(() => expect(onError).toHaveBeenCalledWith(expect.any(InvalidatedBiometricsError)));
});

test.each([
  ['an error', JSON.stringify({ type: 'error', code: '1', message: 'no' })],
  ['something unreadable', 'oops'],
  ['nothing for a minute', undefined],
])('a signer page that reports %s ends the signing', async (_, message) => {
  const { confirm, onError } = await showText();
  if (message) {
    await confirm();
    await post(message);
  } else {
    jest.useFakeTimers({ doNotFake: ['setImmediate', 'queueMicrotask', 'nextTick'] });
    await confirm();
    for (let second = 0; second < 62; second += 1) {
      await act(async () => jest.advanceTimersByTime(1000));
    }
  }
  const error = new SigningError('Error from signer helper');
  expect(onError.mock.calls).toEqual([[error]]);
});

test.each([
  ['gets no answer counts', undefined, 1],
  ['is refused does not count', { status: 400 } as AxiosResponse, 0],
])('an approval that %s', async (_, response, successes) => {
  const { confirm, approve, onSuccess, onError } = await showText();
  const origin = new AxiosError('failed', '', undefined, undefined, response);
  approve.mockRejectedValue(new VyxApiError('failed', GlobalErrorCode.UNKNOWN, origin));
  await confirm();
  await post(signature);
  await waitFor(() => expect(onSuccess.mock.calls.length + onError.mock.calls.length).toBe(1));
  expect(onSuccess).toHaveBeenCalledTimes(successes);
});
