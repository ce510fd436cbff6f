import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';

export type ConfirmationPayload = {
  readonly title: string;
  readonly text: string;
  readonly icon?: IconN80Name;
  /** Without it, the scene is left by its header. */
  readonly closeButtonLabel?: string;
};

/** Tells the customer in a scene of its own that a change has been made. */
export const useConfirmation = () => {
  const { navigateRequest } = useAppNavigation();
  return ({ title, text, icon, closeButtonLabel }: ConfirmationPayload) => {
    navigateRequest(
      MutedSceneProcedures.confirmationScene({ title, text, icon, closeButtonLabel }),
    );
  };
};
