import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ExternalInputPayload } from '../shared/receiver-input/ExternalInputPayload';
import { PanelButtonNOExternalInput } from './PanelButtonNOExternalInput';
import { PanelButtonSharedDomesticExternalInput } from './PanelButtonSharedDomesticExternalInput';

const ExternalInput = ({ route }: SceneProps<ExternalInputPayload>) => {
  const payload = route.params.payload ?? {};
  const { payment } = colorScheme.commonColors;
  const { mute1 } = colorScheme.mutedColors;
  const colors = payload.paymentAgreementFlow
    ? { backgroundColor: mute1.bg.color, colorSwatchForeground: mute1.fg }
    : { backgroundColor: payment.bg.variation3, colorSwatchForeground: payment.fg };
  return (
    <HubSpokeContainer {...colors} headerTitle={payload.sceneTitle ?? ''} noBorder>
      <BankCountry country={Country.NO}>
        <PanelButtonNOExternalInput {...payload} />
      </BankCountry>
      <BankCountry exclude={Country.NO}>
        <PanelButtonSharedDomesticExternalInput {...payload} />
      </BankCountry>
    </HubSpokeContainer>
  );
};

/** An account that is neither the customer's own nor saved. */
export const PanelButtonSharedDomesticExternalInputScene = sceneConnect(ExternalInput, {
  sceneType: SceneType.PANEL_BUTTON_SHARED_DOMESTIC_EXTERNAL_INPUT,
});
