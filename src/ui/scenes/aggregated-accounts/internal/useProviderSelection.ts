import { useDispatch, useSelector } from 'react-redux';
import type { TinkProvider } from '~/api/types/tink';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { TinkSignupReducerActions, tinkSignupSelector } from '../shared/tinkSignupReducer';

/** The customer has chosen a bank, or one of its ways to log in: the consent follows. */
export const useProviderSelection = () => {
  const dispatch = useDispatch();
  const mode = useSelector(tinkSignupSelector.mode);
  const { navigateRequest } = useAppNavigation();
  return (provider: TinkProvider) => {
    dispatch(TinkSignupReducerActions.setProvider(provider));
    navigateRequest(SceneProcedures.psd2SignupConsentScene({ mode }));
  };
};
