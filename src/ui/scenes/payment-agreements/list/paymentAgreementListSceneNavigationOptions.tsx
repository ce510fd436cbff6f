import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import type { SceneNavigationOptions } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderIconButton } from '~/ui/components/headers/HeaderIconButton';

const createScenes: Partial<Record<Country, () => SceneConfig>> = {
  [Country.DK]: SceneProcedures.createBsAgreementScene,
  [Country.FO]: SceneProcedures.createBsAgreementScene,
  [Country.NO]: SceneProcedures.paymentAgreementAvtaleGiroCreateEditScene,
  [Country.SE]: SceneProcedures.paymentAgreementAutoGiroCreateEditScene,
};

const RightHeader = () => {
  const { labels } = useLabelProvider<'createNewPaymentAgreementButtonLabel'>(
    SceneType.PAYMENT_AGREEMENT_LIST,
  );
  const { navigateOverlayRequest } = useAppNavigation();
  const getCreateScene = createScenes[useIntl().country];
  return getCreateScene ? (
    <HeaderIconButton
      icon="plus"
      accessibilityLabel={labels.createNewPaymentAgreementButtonLabel}
      onPress={() => navigateOverlayRequest(getCreateScene())}
    />
  ) : null;
};

export const paymentAgreementListSceneNavigationOptions: SceneNavigationOptions = {
  headerRight: () => <RightHeader />,
};
