import { useState } from 'react';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import type { TarnAccount } from '~/api/types/accounts';
import type { CustodyAccount } from '~/api/types/custody';
import { assertExists } from '~/base/assertExists';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { useSaving } from '~/ui/scenes/signing/shared/useSaving';
import { type Direction, directions } from './transferDirections';

export type TransferForm = {
  readonly fromAccount?: TarnAccount;
  readonly toAccount?: TarnAccount;
  readonly amountDeposit?: number;
  readonly amountWithdrawal?: number;
};

export type Transfer = { readonly account: TarnAccount; readonly amount: number };

/** Moves money between a bank account and a custody account, once for each approval. */
export const useMoneyTransfer = (
  direction: Direction,
  { custodyAccountCombinedKey }: CustodyAccount,
  setSwipeApproveState: (state: SwipeApproveState) => void,
) => {
  const api = useApi();
  const [transfer, setTransfer] = useState<Transfer>();
  const { accountField, amountField } = directions[direction];

  const { save } = useSaving<Transfer>({
    send: async ({ account, amount }) => {
      const { accountCombinedKey } = account;
      await (direction === 'deposit'
        ? api.custodyAccountDeposit({
            custodyAccountCombinedKey,
            amount,
            fromAccountCombinedKey: accountCombinedKey,
          })
        : api.custodyAccountWithdrawal({
            custodyAccountCombinedKey,
            amount,
            toAccountCombinedKey: accountCombinedKey,
          }));
      return undefined;
    },
    onSaved: ({ form }) => {
      void queryClient.invalidateQueries();
      setTransfer(form);
      setSwipeApproveState(SwipeApproveState.SUCCESS);
    },
    errorConfig: NO_ACTION_ERROR_CONFIG,
    onFailed: ({ explain }) => {
      setSwipeApproveState(SwipeApproveState.SWIPE_IDLE);
      explain();
    },
  });
  const submit = (form: TransferForm) => {
    setSwipeApproveState(SwipeApproveState.PENDING);
    return save({
      account: assertExists(form[accountField], 'Expected an account'),
      amount: assertExists(form[amountField], 'Expected an amount'),
    });
  };
  return { submit, transfer };
};
