import { useSelector } from 'react-redux';
import { useTinkProviders } from '~/api/queries/aggregatedAccounts/useTinkProviders';
import type { TinkCredential } from '~/api/types/tink';
import { tinkSignupSelector } from '../shared/tinkSignupReducer';

/** The way to log in that a connection uses, as soon as the market's banks are known. */
export const useCredentialProvider = ({ providerName }: TinkCredential) => {
  const market = useSelector(tinkSignupSelector.market);
  const { data } = useTinkProviders({ market });
  return {
    provider: data?.providers.find(({ name }) => name === providerName),
    isLoaded: Boolean(data),
  };
};
