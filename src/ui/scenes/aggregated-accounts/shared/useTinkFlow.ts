import { useDispatch } from 'react-redux';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { type TinkCredential, type TinkProvider, TinkSignupMode } from '~/api/types/tink';
import { assertExists } from '~/base/assertExists';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { TinkSignupReducerActions, type TinkSignupState } from './tinkSignupReducer';

/** The ways into the screens that connect other banks, renew connections and read accounts anew. */
export const useTinkFlow = () => {
  const dispatch = useDispatch();
  const { navigateOverlayRequest } = useAppNavigation();

  const start = (values: Partial<TinkSignupState>) => {
    dispatch(TinkSignupReducerActions.reset());
    dispatch(TinkCredentialsSagaActions.resetTinkCredentialStatus());
    dispatch(TinkSignupReducerActions.setValues(values));
  };

  return {
    startCreateFlow: () => {
      start({ mode: TinkSignupMode.CREATE });
      navigateOverlayRequest(SceneProcedures.psd2SignupBankListScene());
    },
    startReauthenticateFlow: (provider: TinkProvider, credential: TinkCredential) => {
      const mode = TinkSignupMode.UPDATE;
      start({ credential, market: provider.market, provider, mode });
      navigateOverlayRequest(SceneProcedures.psd2SignupConsentScene({ mode }));
    },
    startRefreshFlow: (accountHolder: TinkAccountHolder) => {
      const provider = assertExists(
        accountHolder.associatedProvider,
        'Expected associated provider to be defined',
      );
      const { credential } = accountHolder;
      start({ credential, market: provider.market, provider, mode: TinkSignupMode.UPDATE });
      navigateOverlayRequest(SceneProcedures.psd2CredentialUpdaterScene({ accountHolder }));
    },
  };
};
