import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useTinkProviders } from '~/api/queries/aggregatedAccounts/useTinkProviders';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import {
  type TinkMarket,
  type TinkProvider,
  type TinkProviderAccessType,
  TinkSignupMode,
} from '~/api/types/tink';
import { useAccountGroups } from '~/core/accountHolders/useAccounts';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { useProviderSelection } from '../internal/useProviderSelection';
import { TinkSignupReducerActions, tinkSignupSelector } from '../shared/tinkSignupReducer';
import { getProviderGroup, isConnected, listBanks } from './bankRows';

/** The banks of a market, of which the customer chooses one to connect. */
export const useBankList = (accessTypes: readonly TinkProviderAccessType[]) => {
  const dispatch = useDispatch();
  const market = useSelector(tinkSignupSelector.market);
  const { navigateRequest } = useAppNavigation();
  const selectProvider = useProviderSelection();
  const { data, isLoading, error } = useTinkProviders({ market });
  const providers = data?.providers ?? [];
  const { data: accountGroups } = useAccountGroups();
  const connected = accountGroups?.tinkAccountsGroupList ?? [];

  useEffect(() => {
    // The home screen leads here without the preparations of the other ways.
    dispatch(TinkSignupReducerActions.setMode(TinkSignupMode.CREATE));
    dispatch(TinkCredentialsSagaActions.resetTinkCredentialStatus());
  }, [dispatch]);

  return {
    market,
    isLoading,
    error: data ? undefined : error,
    setMarket: (chosen: TinkMarket) => {
      dispatch(TinkSignupReducerActions.setMarket(chosen));
    },
    banks: listBanks(providers, market, accessTypes),
    isConnected: (bank: TinkProvider) =>
      isConnected(
        bank,
        connected.map(({ accountHolder }) => accountHolder),
      ),
    chooseBank: (bank: TinkProvider) => {
      const providerGroup = getProviderGroup(providers, bank);
      const [onlyProvider] = providerGroup;
      if (onlyProvider && providerGroup.length === 1) {
        selectProvider(onlyProvider);
      } else {
        navigateRequest(SceneProcedures.psd2SignupProviderGroupScene({ providerGroup }));
      }
    },
  };
};
