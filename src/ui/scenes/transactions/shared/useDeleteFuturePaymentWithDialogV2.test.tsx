import { NavigationContext } from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { queryClient } from '~/api/provider/queryClient';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { listFuturePaymentsQueryKey } from '~/api/queries/futurePayments/useListFuturePayments';
import { Locale } from '~/api/types/Locale';
import { createFakeVyxApi } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { SceneType } from '~/content/dataContext/SceneType';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { NAVIGATE_BACK_ERROR_MESSAGE } from '~/core/errors/errorConfigs';
import { GlobalActivityActions } from '~/core/globalActivity/globalActivityReducer';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ModalButtonId, ModalStatus } from '~/ui/components/dialog/dialogConstants';
import { useDeleteFuturePaymentWithDialogV2 } from './useDeleteFuturePaymentWithDialogV2';

/** The screen that lists the payment. */
const account = { addListener: () => () => {}, isFocused: () => true } as never;

const askToDelete = (answer: string | undefined) => {
  jest.spyOn(Dialog, 'showModal').mockResolvedValue({
    dialogId: 1,
    payload: { buttonId: answer, status: ModalStatus.BUTTON_PRESSED },
  });
  const { vyxApi, calls, nextCall } = createFakeVyxApi();
  VyxApiProvider.api = vyxApi;
  VyxApiProvider.authApi = {} as never;
  const { store, actions } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale(Locale.DA_DK));
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>
      <NavigationContext value={account}>
        <VyxApiProvider>{children}</VyxApiProvider>
      </NavigationContext>
    </Provider>
  );
  const { result } = renderHook(() => useDeleteFuturePaymentWithDialogV2(), { wrapper });
  const outcome = result.current({ futurePaymentCombinedKey: 'payment' });
  const getOpenedScenes = () =>
    actions.flatMap((action) =>
      'config' in action ? [(action.config as SceneConfig).sceneType] : [],
    );
  return { outcome, actions, calls, nextCall, getOpenedScenes };
};

test.each([ModalButtonId.CANCEL, undefined])('answering %s deletes nothing', async (answer) => {
  const { outcome, calls, getOpenedScenes } = askToDelete(answer);
  await act(() => outcome);
  expect([calls, getOpenedScenes()]).toEqual([[], []]);
});

test('a deletion that needs no signature any more is confirmed, and the list lacks it at once', async () => {
  const queryKey = listFuturePaymentsQueryKey({ accountCombinedKey: 'account' });
  const payments = ['payment', 'other'].map((key) => ({ futurePaymentCombinedKey: key }));
  queryClient.setQueryData(queryKey, payments);
  const { outcome, calls, nextCall, getOpenedScenes } = askToDelete(ModalButtonId.ACCEPT);
  await waitFor(() => expect(calls).toHaveLength(1));
  const call = nextCall();
  expect(call).toMatchObject({
    operation: 'deleteFuturePayment',
    args: [{ futurePaymentCombinedKey: 'payment' }],
  });
  call.succeed({
    requestId: '7',
    requestIdType: 'bundleId',
    isCompleted: true,
    requiredAuthorizations: [],
  });
  await act(() => outcome);
  expect(getOpenedScenes()).toEqual([SceneType.SIMPLE_ACTION_RECEIPT]);
  expect(queryClient.getQueryData(queryKey)).toEqual(payments.slice(1));
});

test.each([
  ['that fails is explained once', 'closed for the night', ErrorHandlerActions.THROW_ERROR],
  [
    'that the customer does not sign is forgotten',
    NAVIGATE_BACK_ERROR_MESSAGE,
    AppNavigationActions.goBack().type,
  ],
])('a deletion %s, and leads back', async (_, message, expected) => {
  const { outcome, actions, calls, nextCall } = askToDelete(ModalButtonId.ACCEPT);
  await waitFor(() => expect(calls).toHaveLength(1));
  const countBefore = actions.length;
  nextCall().fail(new Error(message));
  await act(() => outcome);
  const [answer, ...others] = actions.slice(countBefore);
  expect(answer).toMatchObject({
    type: expected,
    ...(expected === ErrorHandlerActions.THROW_ERROR && {
      errorConfig: { retryAction: AppNavigationActions.goBack() },
    }),
  });
  expect(others.map(({ type }) => type)).toEqual([GlobalActivityActions.STOP_REQUEST]);
});

test('a payment that the bank no longer has is not listed for long', async () => {
  const queryKey = listFuturePaymentsQueryKey({ accountCombinedKey: 'account' });
  queryClient.setQueryData(queryKey, [{ futurePaymentCombinedKey: 'payment' }]);
  const { outcome, calls, nextCall } = askToDelete(ModalButtonId.ACCEPT);
  await waitFor(() => expect(calls).toHaveLength(1));
  const error = new VyxApiError('Gone', VyxApiErrorCode.RESOURCE_NOT_FOUND, undefined);
  nextCall().fail(Object.assign(error, { statusCode: 404 }));
  await act(() => outcome);
  expect(queryClient.getQueryState(queryKey)).toMatchObject({ isInvalidated: true });
});
