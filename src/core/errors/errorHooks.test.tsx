import { NavigationContext, NavigationRouteContext } from '@react-navigation/native';
import { InfiniteQueryObserver, QueryObserver } from '@tanstack/react-query';
import { render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { queryClient } from '~/api/provider/queryClient';
import { Locale } from '~/api/types/Locale';
import { createTestStore } from '~/app/testing/createTestStore';
import { LocaleReducerActions } from '~/content/locale/localeReducer';
import { type ErrorConfig, ErrorHandlerActions } from './ErrorHandlerActions';
import {
  NAVIGATE_BACK_ERROR_CONFIG,
  NAVIGATE_BACK_ERROR_MESSAGE,
  NAVIGATE_TO_POST_COMPANY_SELECTOR,
  NO_ACTION_ERROR_CONFIG,
  SUPPRESS_404_ERROR_CONFIG,
  SUPPRESS_ERROR_CONFIG,
} from './errorConfigs';
import { TarnErrorBoundary } from './TarnErrorBoundary';
import { useDispatchError } from './useDispatchError';
import { useDispatchErrorAndIgnoreNavigation } from './useDispatchErrorAndIgnoreNavigation';
import { useErrorHandler } from './useErrorHandler';
import { useErrorModal } from './useErrorModal';
import { useRefreshQueries } from './useRefreshQueries';

const setUp = () => {
  const { store, actions } = createTestStore();
  store.dispatch(LocaleReducerActions.setLocale(Locale.SV_SE));
  return {
    getReports: () => actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR),
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>{children}</Provider>
    ),
  };
};

it('a query’s error is reported once, with what the screen says of it', () => {
  const { wrapper, getReports } = setUp();
  const [first, second] = [new Error('first'), new Error('second')];
  const onError = jest.fn();
  const { rerender } = renderHook(
    ({ error, suppress }) => useErrorHandler(error, { suppress, onError }),
    { wrapper, initialProps: { error: null as Error | null, suppress: true } },
  );
  rerender({ error: first, suppress: true });
  rerender({ error: first, suppress: false });
  rerender({ error: second, suppress: false });
  expect(onError.mock.calls).toEqual([[first], [second]]);
  const config = { ...NAVIGATE_TO_POST_COMPANY_SELECTOR, onError };
  expect(getReports()).toEqual([
    ErrorHandlerActions.throwError(first, { ...config, suppress: true }),
    ErrorHandlerActions.throwError(second, { ...config, suppress: false }),
  ]);
});

it('an error that several screens find is reported once, and again if one needs more', () => {
  const { wrapper, getReports } = setUp();
  const error = new Error('x');
  const find = (config: ErrorConfig) =>
    renderHook(() => useErrorHandler(error, config), { wrapper }).unmount();
  find(SUPPRESS_ERROR_CONFIG);
  find(NO_ACTION_ERROR_CONFIG);
  find(SUPPRESS_ERROR_CONFIG);
  find(NO_ACTION_ERROR_CONFIG);
  find(NAVIGATE_BACK_ERROR_CONFIG);
  find(NAVIGATE_BACK_ERROR_CONFIG);
  expect(getReports()).toEqual(
    [SUPPRESS_ERROR_CONFIG, NO_ACTION_ERROR_CONFIG, NAVIGATE_BACK_ERROR_CONFIG].map((config) =>
      ErrorHandlerActions.throwError(error, { ...NAVIGATE_TO_POST_COMPANY_SELECTOR, ...config }),
    ),
  );
});

it('a read that fails again leads nowhere while its earlier answer is there', async () => {
  const { wrapper, getReports } = setUp();
  let isSilent = true;
  const observer = new InfiniteQueryObserver(queryClient, {
    queryKey: ['rows'],
    queryFn: async () => (isSilent ? Promise.reject(new Error('silent')) : 'row'),
    initialPageParam: 0,
    getNextPageParam: () => 1,
    enabled: false,
  });
  const report = ({ error }: { error: unknown }, config?: ErrorConfig) => {
    renderHook(() => useErrorHandler(error, config), { wrapper }).unmount();
    return getReports().at(-1);
  };
  const onError = jest.fn();
  const leading = { ...NAVIGATE_TO_POST_COMPANY_SELECTOR, onError };
  const first = await observer.refetch();
  expect(report(first, { onError })).toEqual(ErrorHandlerActions.throwError(first.error, leading));

  isSilent = false;
  await observer.refetch();
  isSilent = true;
  const later = await observer.refetch();
  expect(report(later, { onError })).toEqual(
    ErrorHandlerActions.throwError(later.error, SUPPRESS_ERROR_CONFIG),
  );
  expect(report(later, NO_ACTION_ERROR_CONFIG)).toEqual(
    ErrorHandlerActions.throwError(later.error, NO_ACTION_ERROR_CONFIG),
  );
  const nextPage = await observer.fetchNextPage();
  expect(report(nextPage, { onError })).toEqual(
    ErrorHandlerActions.throwError(nextPage.error, leading),
  );
  expect(onError.mock.calls).toEqual([[first.error], [nextPage.error]]);
  queryClient.clear();
});

it('a customer who pulls a list down in vain hears of it, and keeps the list', async () => {
  const { wrapper, getReports } = setUp();
  const read = jest.fn(async () => 'rows');
  const observer = new QueryObserver(queryClient, { queryKey: ['threads'], queryFn: read });
  const stop = observer.subscribe(() => {});
  const { result } = renderHook(() => useRefreshQueries('threads'), { wrapper });
  await result.current();
  expect(getReports()).toEqual([]);
  const error = new Error('silent');
  read.mockRejectedValue(error);
  await result.current();
  expect(getReports()).toEqual([ErrorHandlerActions.throwError(error, NO_ACTION_ERROR_CONFIG)]);
  expect(observer.getCurrentResult().data).toBe('rows');
  stop();
  queryClient.clear();
});

it('what may be missing is tracked only', () => {
  const notFound = new VyxApiError('x', 'EB1', undefined);
  Object.assign(notFound, { statusCode: 404 });
  const getConfig = SUPPRESS_404_ERROR_CONFIG(NAVIGATE_BACK_ERROR_CONFIG);
  expect(getConfig(notFound)).toBe(SUPPRESS_ERROR_CONFIG);
  expect(getConfig(new Error('x'))).toBe(NAVIGATE_BACK_ERROR_CONFIG);
  expect(SUPPRESS_404_ERROR_CONFIG()(new Error('x'))).toBeUndefined();
});

it('a customer who went back has made no error', () => {
  const { wrapper, getReports } = setUp();
  const { result } = renderHook(useDispatchErrorAndIgnoreNavigation, { wrapper });
  const error = new Error('x');
  result.current.dispatchErrorAndIgnoreNavigation(new Error(NAVIGATE_BACK_ERROR_MESSAGE));
  result.current.dispatchErrorAndIgnoreNavigation(error);
  expect(getReports()).toEqual([ErrorHandlerActions.throwError(error, NAVIGATE_BACK_ERROR_CONFIG)]);
});

it('an error of a screen that is gone closes no other', () => {
  const { wrapper: Store, getReports } = setUp();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationRouteContext value={{ key: 'gone', name: 'Scene' }}>
      <Store>{children}</Store>
    </NavigationRouteContext>
  );
  const { result } = renderHook(useDispatchErrorAndIgnoreNavigation, { wrapper });
  result.current.dispatchErrorAndIgnoreNavigation('x');
  expect(getReports()).toEqual([ErrorHandlerActions.throwError('x', NO_ACTION_ERROR_CONFIG)]);
});

it('an error that comes late leads nobody away from what they have opened since', () => {
  const { wrapper: Store, getReports } = setUp();
  const navigation = { isFocused: jest.fn(() => true) };
  const wrapper = ({ children }: { children: ReactNode }) => (
    <NavigationContext value={navigation as never}>
      <Store>{children}</Store>
    </NavigationContext>
  );
  const { result } = renderHook(useDispatchError, { wrapper });
  result.current('x');
  navigation.isFocused.mockReturnValue(false);
  result.current('y');
  expect(getReports()).toEqual([
    ErrorHandlerActions.throwError('x'),
    ErrorHandlerActions.throwError('y', NO_ACTION_ERROR_CONFIG),
  ]);
});

it('a screen’s own dialog has its own buttons', () => {
  const { wrapper, getReports } = setUp();
  const { result } = renderHook(useErrorModal, { wrapper });
  const [accept, dismiss] = [jest.fn(), jest.fn()];
  result.current({ error: 'x', accept: [accept] });
  result.current({ error: 'x', accept: ['Yes', accept], dismiss: ['No', dismiss] });
  const getButtons = (report: unknown) =>
    (report as { errorConfig: ErrorConfig }).errorConfig.callbackButtons;
  expect(getReports().map(getButtons)).toEqual([
    [[{ id: 'accept', title: 'Ok', type: 'action' }, accept]],
    [
      [{ id: 'dismiss', title: 'No', type: 'normal' }, dismiss],
      [{ id: 'accept', title: 'Yes', type: 'action' }, accept],
    ],
  ]);
});

const Scene = ({ failure }: { failure?: Error }) => {
  if (failure) {
    throw failure;
  }
  return <Text>scene</Text>;
};

it('a part that fails leaves the others and is drawn afresh when it is opened again', () => {
  const { wrapper, getReports } = setUp();
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  const error = new Error('x');
  const draw = (key: string, failure?: Error) => (
    <>
      <TarnErrorBoundary key={key}>
        <Scene failure={failure} />
      </TarnErrorBoundary>
      <Text>rest</Text>
    </>
  );
  const { rerender, container } = render(draw('first', error), { wrapper });
  expect(screen.getByText('rest')).toBeTruthy();
  expect(getReports()).toEqual([ErrorHandlerActions.throwError(error)]);
  rerender(draw('first'));
  expect(container.textContent).toBe('rest');
  rerender(draw('second'));
  expect(container.textContent).toBe('scenerest');
  jest.restoreAllMocks();
});
