import { act, renderHook } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import type { ApiRequest } from '~/api/requests/ApiRequest';
import { createTestStore } from '~/app/testing/createTestStore';
import { createAction } from '~/base/createAction';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import { useRequest } from './useRequest';

it('a screen’s request tells how it went, and its failure to customer and caller', async () => {
  const { store, actions } = createTestStore();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={store}>{children}</Provider>
  );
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
