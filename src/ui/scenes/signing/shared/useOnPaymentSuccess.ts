import { useDispatch } from 'react-redux';
import { BackgroundFetchingSagaActions } from '~/core/requests/BackgroundFetchingSagaActions';

/** Brings the accounts up to date in the background. */
export const useOnPaymentSuccess = () => {
  const dispatch = useDispatch();
  return () => {
    dispatch(BackgroundFetchingSagaActions.onPaymentSuccess());
  };
};
