import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { ApiProvider } from '~/api/provider/ApiContext';
import { queryClient } from '~/api/provider/queryClient';
import { createFakeVyxApi } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { prepareDevice } from '~/app/testing/startTestApp';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely } from '~/base/storage/secureDeviceStorage';
import { SitecoreApiSagaActions } from '~/content/client/SitecoreApiSagaActions';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { AppNavigationActions } from '~/core/navigation/AppNavigationActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import { storeRating } from '~/platform/storeRating/storeRating';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { ModalResponse } from '~/ui/components/dialog/DialogOptions';
import type { RatingFeedbackPayload } from './RatingFeedbackPayload';
import { useRequestRating } from './useRequestRating';

type Case = {
  stored?: string;
  answer?: string;
  isStoreOut?: boolean;
  /** What is tracked of the answer; nothing where nobody is asked. */
  tracked?: object;
  next: string;
};

const showModal = jest.spyOn(Dialog, 'showModal');

beforeEach(() => {
  showModal.mockReset();
  jest.useFakeTimers({
    now: new Date('2024-01-31T23:30:00Z'),
    doNotFake: ['setTimeout', 'setInterval'],
  });
  jest.replaceProperty(storeRating, 'isSupported', true);
});

afterEach(() => jest.useRealTimers());

it.each<[string, Case]>([
  ['nobody is asked in the first month', { next: '2024-02-29' }],
  ['nobody is asked before the day', { stored: '2024-02-01', next: '2024-02-01' }],
  [
    'who likes the app is sent to the store',
    { stored: '2024-01-31', answer: 'yes', tracked: { choice: 'yes' }, next: '2025-01-31' },
  ],
  [
    'the question comes again when the store could not be opened',
    { stored: '2024-01-31', answer: 'yes', isStoreOut: true, next: '2024-01-31' },
  ],
  [
    'who does not like it is asked why',
    {
      stored: '2023-12-01',
      answer: 'no',
      tracked: { choice: 'no', feedback: 'Too green' },
      next: '2025-01-31',
    },
  ],
  [
    'who has no time is asked in half a year',
    { stored: '2023-12-01', answer: 'later', tracked: { choice: 'later' }, next: '2024-07-31' },
  ],
  ['a dismissed question comes again', { stored: '2023-12-01', next: '2023-12-01' }],
])('%s', async (_, { stored, answer, isStoreOut, tracked, next }) => {
  await prepareDevice(stored ? { [StorageKey.RATING_DATE]: stored } : {});
  showModal.mockResolvedValue({ dialogId: 0, payload: { buttonId: answer } } as ModalResponse);
  jest.spyOn(storeRating, 'request').mockImplementation(async () => {
    if (isStoreOut) {
      throw new Error('No store');
    }
  });
  const { store, actions } = createTestStore();
  store.dispatch(SitecoreApiSagaActions.dataContextSuccess(dataContextMockDK));
  const { result } = renderHook(() => useRequestRating(), {
    wrapper: ({ children }: { children: ReactNode }) => (
      <Provider store={store}>
        <QueryClientProvider client={queryClient}>
          <ApiProvider value={createFakeVyxApi().vyxApi}>{children}</ApiProvider>
        </QueryClientProvider>
      </Provider>
    ),
  });

  const outcome = result.current();
  if (answer === 'no') {
    const isOpening = ({ type }: { type: string }) =>
      type === AppNavigationActions.NAVIGATE_REQUEST;
    await waitFor(() => expect(actions.some(isOpening)).toBe(true));
    const { config } = actions.find(isOpening) as unknown as {
      config: { payload: RatingFeedbackPayload };
    };
    config.payload.onFeedback('Too green');
    config.payload.onFeedback();
  }
  await outcome;

  expect(
    actions.flatMap((action) =>
      action.type === TrackingActions.LOG && 'customProperties' in action
        ? [action.customProperties]
        : [],
    ),
  ).toEqual(tracked ? [tracked] : []);
  expect(await getSecurely(StorageKey.RATING_DATE)).toBe(next);
});
