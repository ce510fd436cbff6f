import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { ExternalInputPayload, ExternalInputResult } from './ExternalInputPayload';

/**
 * Has the customer type an account. The answer never comes if they leave the screen instead: hold no
 * spinner and no lock while you wait.
 */
export const usePaymentExternalInput = () => {
  const { navigateRequest } = useAppNavigation();
  const openPaymentExternalInput = (payload: Omit<ExternalInputPayload, 'onSubmit'>) =>
    new Promise<ExternalInputResult>((onSubmit) => {
      navigateRequest(
        MutedSceneProcedures.panelButtonSharedDomesticExternalInputScene({ ...payload, onSubmit }),
      );
    });
  return { openPaymentExternalInput };
};
