import { QueryClient } from '@tanstack/react-query';
import type { Action } from 'redux';
import { call } from 'typed-redux-saga';
import bankDaysSaga, { BankDaysSagaActions } from '~/api/dormant/requests/bankDaysSaga';
import { createFakeVyxApi, settle } from '~/app/testing/createFakeVyxApi';
import { createTestStore } from '~/app/testing/createTestStore';
import { createAction } from '~/base/createAction';
import { ErrorHandlerActions } from '~/core/errors/ErrorHandlerActions';
import {
  dispatchAndCatchError,
  PUT_AND_CATCH_SUPRESS,
  putAndCatchError,
  putAndWait,
} from '~/core/requests/putAndWait';
import type { ApiRequest } from './ApiRequest';
import { ApiSagaActions } from './ApiSagaActions';
import communicationAttachmentEntitySaga, {
  CommunicationAttachmentSagaActions,
} from './messages/communicationAttachmentEntitySaga';
import takeEveryApiRequest from './takeEveryApiRequest';

const january = { startDate: '2026-01-01', endDate: '2026-01-31' };
const february = { startDate: '2026-02-01', endDate: '2026-02-28' };

const answer = (...dates: string[]) => ({
  listBankDaysResponse: { bankDaysList: dates.map((date) => ({ date, isBankDay: true })) },
});

const startApp = () => {
  const { vyxApi, calls, nextCall } = createFakeVyxApi();
  const context = { vyxApi, queryClient: new QueryClient() };
  const { store, actions, run } = createTestStore(
    () => bankDaysSaga(context),
    () => communicationAttachmentEntitySaga(context),
  );
  const outcomes: unknown[] = [];
  const ask = (payload: typeof january) =>
    run(function* () {
      try {
        outcomes.push(yield* call(() => putAndWait(BankDaysSagaActions.listBankDays, payload)));
      } catch (error) {
        outcomes.push(error);
      }
    });
  const plain = (payload: typeof january) =>
    store.dispatch(BankDaysSagaActions.listBankDays({ payload }));
  const types = () => actions.map(({ type }) => type);
  return { store, actions, types, run, calls, nextCall, context, outcomes, ask, plain };
};

describe('overlapping requests of one type', () => {
  it('all get the newest outcome, and a late answer to an older one is dropped', async () => {
    const { ask, nextCall, outcomes, store, types } = startApp();
    ask(january);
    ask(february);
    const older = nextCall();
    const newer = nextCall();
    expect(newer.args).toEqual([february]);

    newer.succeed(answer('2026-02-02'));
    await settle();
    older.succeed(answer('2026-01-02'));
    await settle();

    expect(outcomes).toEqual([answer('2026-02-02'), answer('2026-02-02')]);
    expect(store.getState().entities.bankDays.allIds).toEqual(['2026-02-02']);
    expect(types().filter((type) => type === 'bank-days/LIST_BANK_DAYS_SUCCESS')).toHaveLength(1);

    ask(january);
    nextCall().succeed(answer('2026-01-05'));
    await settle();
    expect(outcomes.slice(2)).toEqual([answer('2026-01-05')]);
  });

  it('leave nobody waiting when the newest has no sender', async () => {
    const { ask, plain, nextCall, outcomes, types } = startApp();
    ask(january);
    plain(february);
    nextCall();
    nextCall().succeed(answer());
    await settle();
    expect(outcomes).toEqual([answer()]);

    const error = new Error('Offline');
    ask(january);
    plain(february);
    nextCall();
    nextCall().fail(error);
    await settle();
    expect(outcomes[1]).toBe(error);
    expect(types().slice(-2)).toEqual([
      'bank-days/LIST_BANK_DAYS_FAILURE',
      ApiSagaActions.UNHANDLED_ERROR,
    ]);
  });

  it('keep their own outcomes where each one counts', async () => {
    const { store, nextCall } = startApp();
    const fetchAttachment = (attachmentKey: string) =>
      dispatchAndCatchError(
        store.dispatch,
        CommunicationAttachmentSagaActions.fetchCommunicationAttachment,
        { attachmentKey },
      );
    const first = fetchAttachment('a');
    const second = fetchAttachment('b');
    const [callA, callB] = [nextCall(), nextCall()];
    callB.succeed('file b');
    callA.succeed('file a');
    expect(await Promise.all([first, second])).toEqual(['file a', 'file b']);
  });
});

it('stores the answer and announces it before the sender has it', async () => {
  const { actions, nextCall, types, store } = startApp();
  const seen: string[][] = [];
  store.dispatch(
    BankDaysSagaActions.listBankDays({ payload: january, resolve: () => seen.push(types()) }),
  );
  nextCall().succeed(answer('2026-01-02'));
  await settle();
  expect(seen).toEqual([
    ['bank-days/LIST_BANK_DAYS_REQUEST', 'bank-days/ADD', 'bank-days/LIST_BANK_DAYS_SUCCESS'],
  ]);
  expect(actions).toHaveLength(3);
});

it('a worker that breaks fails its own request and nothing else', async () => {
  const { run, context, store, nextCall, ask, outcomes } = startApp();
  const request = (envelope: ApiRequest<number>) =>
    createAction('test/REQUEST', { request: envelope });
  run(() =>
    takeEveryApiRequest(
      'test/REQUEST',
      // biome-ignore lint/correctness/useYield: it breaks before it waits
      function* () {
        throw new Error('Broken');
      },
      context,
    ),
  );
  await expect(dispatchAndCatchError(store.dispatch, request, 1)).rejects.toThrow('Broken');
  await expect(dispatchAndCatchError(store.dispatch, request, 2)).rejects.toThrow('Broken');
  ask(january);
  nextCall().succeed(answer());
  await settle();
  expect(outcomes).toHaveLength(1);
});

describe('a failure', () => {
  const error = new Error('Offline');
  const reported = (actions: readonly Action[]) =>
    actions.filter(({ type }) => type === ErrorHandlerActions.THROW_ERROR);

  it.each([
    ['is shown by default', undefined, { suppress: false }],
    ['can be kept from the customer', PUT_AND_CATCH_SUPRESS, { suppress: true }],
  ])('%s, and the routine goes on without a result', async (_case, options, errorConfig) => {
    const { run, nextCall, actions } = startApp();
    const task = run(() => putAndCatchError(BankDaysSagaActions.listBankDays, january, options));
    nextCall().fail(error);
    expect(await task.toPromise()).toBeUndefined();
    expect(reported(actions)).toEqual([ErrorHandlerActions.throwError(error, errorConfig)]);
  });

  it('reaches a routine that asks for it after its own actions and the report', async () => {
    const { run, nextCall, types } = startApp();
    const options = { actionOnError: [{ type: 'a' }, { type: 'b' }], throwError: true };
    const task = run(() => putAndCatchError(BankDaysSagaActions.listBankDays, january, options));
    nextCall().fail(error);
    await expect(task.toPromise()).rejects.toBe(error);
    expect(types().slice(-3)).toEqual(['a', 'b', ErrorHandlerActions.THROW_ERROR]);
  });
});
