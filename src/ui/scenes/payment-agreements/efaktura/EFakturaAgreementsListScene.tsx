import { Fragment } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { useListEinvoiceAgreements } from '~/api/queries/eInvoices/useListEinvoiceAgreements';
import { useUpdateEInvoiceAgreement } from '~/api/queries/eInvoices/useUpdateEInvoiceAgreement';
import type { EinvoiceAgreement } from '~/api/types/eInvoices';
import { SceneType } from '~/content/dataContext/SceneType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { Ruler } from '~/ui/components/scene/Ruler';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { EFakturaAgreementItem } from './EFakturaAgreementItem';

const EFakturaAgreementsList = () => {
  const accountHolders = useSelector(companySelectorSelector.selectedTarnAccountHolders);
  const { data, isLoading, error } = useListEinvoiceAgreements({
    agreements: accountHolders.map(({ selfServiceAgreement }) => selfServiceAgreement),
  });
  const { mutateAsync: updateAgreement, isPending } = useUpdateEInvoiceAgreement();
  const { navigateOverlayRequest } = useAppNavigation();
  const dispatchError = useDispatchError();

  const activate = ({ agreementCombinedKey, isSignedUp }: EinvoiceAgreement) => {
    if (isSignedUp) {
      updateAgreement({ agreementCombinedKey, enableEInvoices: true }).catch((error) =>
        dispatchError(error),
      );
    } else {
      navigateOverlayRequest(
        SceneProcedures.eFakturaSignupScene({ selfServiceAgreement: agreementCombinedKey }),
      );
    }
  };
  const agreements = data?.agreements ?? [];
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isLoading || isPending}>
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {data && (
          <ScrollView>
            {agreements.map((agreement, index) => (
              <Fragment key={agreement.agreementCombinedKey}>
                {index > 0 && <Ruler />}
                <EFakturaAgreementItem
                  agreement={agreement}
                  multipleAgreements={agreements.length > 1}
                  onActivate={activate}
                />
              </Fragment>
            ))}
          </ScrollView>
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** Whether the customer gets e-invoices from everybody that sends them, and from whom they don't. */
export const EFakturaAgreementsListScene = sceneConnect(EFakturaAgreementsList, {
  sceneType: SceneType.EFAKTURA_AGREEMENTS_LIST,
});
