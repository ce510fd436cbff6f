import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderIconButton } from '~/ui/components/headers/HeaderIconButton';
import type { SwedishInvoicePayload } from './SwedishInvoicePayload';

/** Leads to everybody who can send e-invoices. */
export const AddCreditorHeaderButton = (payload: SwedishInvoicePayload) => {
  const { labels } = useLabelProvider<'addCreditorCardButtonLabel'>(
    SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
  );
  const { navigateRequest } = useAppNavigation();
  return (
    <HeaderIconButton
      icon="plus"
      accessibilityLabel={labels.addCreditorCardButtonLabel}
      onPress={() => navigateRequest(MutedSceneProcedures.eFakturaSeAddCreditorScene(payload))}
    />
  );
};
