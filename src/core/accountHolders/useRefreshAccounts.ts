import { useDispatch } from '~/base/appStoreHooks';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { type AccountLink, refreshAccounts } from './refreshAccounts';
import { SelectedAccountHoldersSagaActions } from './SelectedAccountHoldersSagaActions';

export const useUpdateAccountHolders = () => {
  const dispatch = useDispatch();
  return () =>
    new Promise<void>((resolve, reject) => {
      const request = { payload: {}, resolve, reject };
      dispatch(SelectedAccountHoldersSagaActions.updateAccountHolders(request));
    });
};

/** For a pull on a list of accounts. The customer hears of a failure; the caller just goes on. */
export const useRefreshAccounts = () => {
  const updateAccountHolders = useUpdateAccountHolders();
  const dispatchError = useDispatchError();
  return async (link?: AccountLink) => {
    try {
      // The holders are made of the agreements that this reads.
      await refreshAccounts(link);
      await updateAccountHolders();
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };
};
