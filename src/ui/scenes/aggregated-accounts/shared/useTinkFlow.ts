import { useDispatch } from 'react-redux';
import { TinkCreateCredentialsActions } from '~/api/entities/tinkCreateCredentialsReducer';
import { TinkSignupMode } from '~/api/types/tink';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { TinkSignupReducerActions } from './tinkSignupReducer';

/** The ways into the screens that connect other banks. */
export const useTinkFlow = () => {
  const dispatch = useDispatch();
  const { navigateOverlayRequest } = useAppNavigation();
  const startCreateFlow = () => {
    dispatch(TinkSignupReducerActions.reset());
    dispatch(TinkCreateCredentialsActions.resetStatus());
    dispatch(TinkSignupReducerActions.setMode(TinkSignupMode.CREATE));
    navigateOverlayRequest(SceneProcedures.psd2SignupBankListScene());
  };
  return { startCreateFlow };
};
