import type { Action } from 'redux';
import { call, fork, put, select, take } from 'typed-redux-saga';
import {
  TransactionsActions,
  tarnTransactionSelector,
} from '~/api/dormant/entities/transactionReducer';
import { TransactionSearchResultsActions } from '~/api/dormant/entities/transactionSearchResultsReducer';
import type { ApiSagaContext } from '~/api/requests/ApiSagaContext';
import callApi from '~/api/requests/callApi';
import { runApiRequest } from '~/api/requests/takeEveryApiRequest';
import type { RootState } from '~/app/store/rootReducer';
import { TransactionSagaActions, UPDATE_TRANSACTION_REQUEST } from './TransactionSagaActions';

type UpdateTransactionAction = ReturnType<typeof TransactionSagaActions.updateTransactionRequest>;

export function* updateTransaction(
  { vyxApi }: ApiSagaContext,
  { request }: UpdateTransactionAction,
) {
  const { payload, resolve, reject } = request;
  const stored = yield* select(({ entities }: RootState) =>
    tarnTransactionSelector.byId(entities, payload.transactionCombinedKey),
  );
  yield* callApi(() => vyxApi.updateTransaction(payload), {
    updateActionCreator: (): Action[] => {
      if (!stored || payload.reconciliation === undefined) {
        return [];
      }
      const updated = { ...stored, isReconciled: payload.reconciliation };
      return [TransactionSearchResultsActions.update(updated), TransactionsActions.update(updated)];
    },
    successActionCreator: TransactionSagaActions.updateTransactionSuccess,
    failedActionCreator: (error) => [
      TransactionSagaActions.updateTransactionFailed(error, payload),
      ...(stored ? [TransactionsActions.update({ ...stored })] : []),
    ],
    resolve,
    reject,
  });
}

/**
 * Sends the updates of one transaction one after the other. Of those that wait for a running one
 * only the newest is sent; updates of different transactions run side by side.
 */
export function* updateLatestTransactionRequest(context: ApiSagaContext) {
  const running = new Map<string, UpdateTransactionAction>();
  const parked = new Map<string, UpdateTransactionAction>();

  function* runInTurn(first: UpdateTransactionAction) {
    const key = first.request.payload.transactionCombinedKey;
    let next: UpdateTransactionAction | undefined = first;
    while (next) {
      yield* call(runApiRequest<UpdateTransactionAction>, updateTransaction, context, next);
      yield* put(TransactionsActions.release(key));
      next = parked.get(key);
      parked.delete(key);
      if (next) {
        running.set(key, next);
        // Marks the transaction in the store again.
        yield* put(next);
      }
    }
    running.delete(key);
  }

  while (true) {
    const action: UpdateTransactionAction = yield* take<UpdateTransactionAction>(
      UPDATE_TRANSACTION_REQUEST,
    );
    const key = action.request.payload.transactionCombinedKey;
    const current = running.get(key);
    if (!current) {
      running.set(key, action);
      yield* fork(runInTurn, action);
    } else if (current !== action) {
      parked.get(key)?.request.reject?.(new Error('Replaced by a newer update'));
      parked.set(key, action);
    }
  }
}
