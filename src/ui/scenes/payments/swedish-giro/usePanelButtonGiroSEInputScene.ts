import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { TypedGiroReceiver } from './GiroReceiverInput';

/** Has a giro number typed. The answer never comes if the customer goes back. */
export const usePanelButtonGiroSEInputScene = () => {
  const { navigateRequest } = useAppNavigation();
  return {
    openPanelButtonGiroSEInputScene: (start: TypedGiroReceiver) =>
      new Promise<TypedGiroReceiver>((onSubmit) => {
        navigateRequest(
          MutedSceneProcedures.panelButtonSEGiroReceiverInputScene({ ...start, onSubmit }),
        );
      }),
  };
};
