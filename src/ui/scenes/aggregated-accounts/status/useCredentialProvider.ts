import { useSelector } from 'react-redux';
import { useTinkProviders } from '~/api/queries/aggregatedAccounts/useTinkProviders';
import type { TinkCredential } from '~/api/types/tink';
import { tinkSignupSelector } from '../shared/tinkSignupReducer';

/**
 * The way to log in that a connection uses: the one that the customer has chosen, or, of a connection
 * that still goes on from before, one of the market's banks.
 */
export const useCredentialProvider = ({ providerName }: TinkCredential) => {
  const market = useSelector(tinkSignupSelector.market);
  const chosen = useSelector(tinkSignupSelector.chosenProvider);
  const isChosen = chosen?.name === providerName;
  const { data, isLoading } = useTinkProviders(isChosen ? undefined : { market });
  return {
    provider: isChosen ? chosen : data?.providers.find(({ name }) => name === providerName),
    isLoaded: !isLoading,
  };
};
