import { useNavigation } from '@react-navigation/native';
import { Fragment, useLayoutEffect } from 'react';
import { ScrollView } from 'react-native';
import { useSelector } from 'react-redux';
import { useListEInvoiceSeAgreements } from '~/api/queries/eInvoices/useListEInvoiceSeAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { NAVIGATE_TO_POST_COMPANY_SELECTOR } from '~/core/errors/errorConfigs';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { LoadView } from '~/ui/components/loading/LoadView';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { Ruler } from '~/ui/components/scene/Ruler';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { AddCreditorHeaderButton } from './AddCreditorHeaderButton';
import { EFakturaSEAgreement } from './EFakturaSEAgreement';
import { useEndEInvoices } from './useEndEInvoices';

/** One button for all: with several agreements it belongs to the last. */
const useAddCreditorHeader = (agreementCombinedKey?: string) => {
  const navigation = useNavigation();
  useLayoutEffect(() => {
    navigation.setOptions({
      headerRight: () =>
        agreementCombinedKey && (
          <AddCreditorHeaderButton agreementCombinedKey={agreementCombinedKey} />
        ),
    });
  }, [navigation, agreementCombinedKey]);
};

const AgreementsList = () => {
  const holders = useSelector(companySelectorSelector.selectedOwnAccountHolders);
  const { data, isFetching, error } = useListEInvoiceSeAgreements(
    holders.map(({ selfServiceAgreement }) => selfServiceAgreement),
  );
  const activated = data?.filter(({ hasEfakturaAgreement }) => hasEfakturaAgreement) ?? [];
  useAddCreditorHeader(activated.at(-1)?.agreementCombinedKey);
  const { isEnding, endEInvoices } = useEndEInvoices();
  const getHolderName = (agreementCombinedKey: string) =>
    holders.find(({ selfServiceAgreement }) => selfServiceAgreement === agreementCombinedKey)?.name;
  return (
    <SceneBackground navHeaderTop navTabBottom>
      <LoadView loading={isFetching || isEnding} keepChildStaged>
        {!data && error && (
          <FailedSceneView error={error} errorConfig={NAVIGATE_TO_POST_COMPANY_SELECTOR} />
        )}
        {data && (
          <ScrollView contentContainerStyle={{ paddingBottom: 90 }}>
            {data.map((agreement, index) => (
              <Fragment key={agreement.agreementCombinedKey}>
                {index > 0 && <Ruler />}
                <EFakturaSEAgreement
                  agreement={agreement}
                  hasAddButton={activated.length > 1}
                  onEndPress={endEInvoices}
                  holderName={
                    data.length > 1 ? getHolderName(agreement.agreementCombinedKey) : undefined
                  }
                />
              </Fragment>
            ))}
          </ScrollView>
        )}
      </LoadView>
    </SceneBackground>
  );
};

/** The e-invoices of Swedish customers. */
export const EFakturaSEAgreementsListScene = sceneConnect(AgreementsList, {
  sceneType: SceneType.EFAKTURA_SE_AGREEMENTS_LIST,
});
