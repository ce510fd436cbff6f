import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { DKGiroReceiverInputPayload, TypedGiroReceiver } from './GiroReceiverInput';

/** Has the numbers of a slip typed. The answer never comes if the customer goes back. */
export const usePanelButtonGiroDKInputScene = () => {
  const { navigateRequest } = useAppNavigation();
  return {
    openPanelButtonGiroDKInputScene: (payload: Omit<DKGiroReceiverInputPayload, 'onSubmit'>) =>
      new Promise<TypedGiroReceiver>((onSubmit) => {
        navigateRequest(
          MutedSceneProcedures.panelButtonDKGiroReceiverInputScene({ ...payload, onSubmit }),
        );
      }),
  };
};
