import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import { useRequest } from '~/api/requests/useRequest';
import { ErrorHandlerActions } from '~/app/errors/ErrorHandlerActions';
import { createAction } from '~/app/store/createAction';
import { createTestStore } from '~/app/testing/createTestStore';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { DialogActions } from '~/ui/components/dialog/DialogActions';
import { useOnChangeFromToState, useOnChangeToState } from './stateChanges';
import { useDirtyCheckWarningDialog } from './useDirtyCheckWarningDialog';
import { useSafelyFormatting } from './useSafelyFormatting';

const setUp = () => {
  const { store, actions } = createTestStore();
  Dialog.setStore(store);
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(createTestDataContext()));
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
  return { actions, wrapper };
};

it('a change is noticed from any of the states named, once', () => {
  const changes: string[] = [];
  const { rerender } = renderHook(
    ({ value }) => {
      useOnChangeFromToState(value, [value])(['idle', 'failed'], 'busy', (to) =>
        changes.push(`from to ${to}`),
      );
      useOnChangeToState(value)('busy', () => changes.push('to'));
    },
    { initialProps: { value: 'idle' }, reactStrictMode: false },
  );
  rerender({ value: 'busy' });
  rerender({ value: 'busy' });
  rerender({ value: 'done' });
  rerender({ value: 'busy' });
  expect(changes).toEqual(['from to busy', 'to', 'to']);
});

it('a screen’s request tells how it went, and its failure to customer and caller', async () => {
  const { actions, wrapper } = setUp();
  const createRequest = (request: ApiRequest<string, number>) =>
    createAction('test/REQUEST', { request });
  const { result } = renderHook(() => useRequest(createRequest, { suppress: true }), { wrapper });
  const settle = async (answer: (request: ApiRequest<string, number>) => void) => {
    let outcome: Promise<unknown> = Promise.resolve();
    act(() => {
      outcome = result.current.request('payload').catch((error) => error);
    });
    expect(result.current).toMatchObject({ loading: true, error: undefined });
    const { request } = actions.at(-1) as ReturnType<typeof createRequest>;
    return act(async () => {
      answer(request);
      return outcome;
    });
  };

  const error = new Error('x');
  expect(await settle(({ reject }) => reject?.(error))).toBe(error);
  expect(result.current).toMatchObject({ loading: false, error });
  expect(actions.at(-1)).toEqual(ErrorHandlerActions.throwError(error, { suppress: true }));
  expect(await settle(({ resolve }) => resolve?.(42))).toBe(42);
  expect(result.current).toMatchObject({ loading: false, error: undefined });
});

it.each([
  ['Submit', 'Submit'],
  ['Cancel', 'Cancel'],
  [undefined, 'Cancel'],
])('a customer who answers %s to the loss of changes means %s', async (buttonId, expected) => {
  const { actions, wrapper } = setUp();
  const { result } = renderHook(() => useDirtyCheckWarningDialog(), { wrapper });
  const answer = result.current();
  const { resolve } = actions.at(-1) as ReturnType<typeof DialogActions.showDialogRequest>;
  resolve({ dialogId: 0, payload: { buttonId } as never });
  expect(await answer).toBe(expected);
});

it('an amount of 0 is formatted, a missing one is not', () => {
  const { wrapper } = setUp();
  const { safelyFormatCurrency } = renderHook(useSafelyFormatting, { wrapper }).result.current;
  expect(safelyFormatCurrency(0, 'DKK')).toBe('0,00');
  expect(safelyFormatCurrency(undefined, 'DKK')).toBeUndefined();
  expect(safelyFormatCurrency(1, undefined)).toBeUndefined();
});
