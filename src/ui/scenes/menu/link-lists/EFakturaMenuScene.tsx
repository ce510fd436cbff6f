import { ScrollView } from 'react-native';
import { Country } from '~/api/types/Country';
import { SignedDocumentType } from '~/api/types/enums';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SitecoreFeatureEnabled } from '~/core/featureFlags/SitecoreFeatureEnabled';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BankCountry } from '~/ui/components/badges/BankCountry';
import { ListRowStackNavigator } from '~/ui/components/list-rows/ListRowStackNavigator';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

const invoices = {
  filter: {
    documentTypes: [SignedDocumentType.E_INVOICE, SignedDocumentType.E_INVOICE_WITH_AUTOGIRO],
  },
};

const EFakturaMenu = () => {
  const { labels } = useLabelProvider<'eFakturaAgreementsLinkTitle' | 'eFakturaArchiveLinkTitle'>();
  const { navigateRequest } = useAppNavigation();
  const agreements = { title: labels.eFakturaAgreementsLinkTitle, stretchBorder: true };
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        <SitecoreFeatureEnabled flag={SitecoreFeatureFlagName.EINVOICE_AGREEMENTS}>
          <BankCountry country={Country.NO}>
            <ListRowStackNavigator
              {...agreements}
              onPress={() => navigateRequest(SceneProcedures.eFakturaAgreementsListScene())}
            />
          </BankCountry>
          <BankCountry country={Country.SE}>
            <ListRowStackNavigator
              {...agreements}
              onPress={() => navigateRequest(SceneProcedures.eFakturaSEAgreementsListScene())}
            />
          </BankCountry>
        </SitecoreFeatureEnabled>
        <ListRowStackNavigator
          title={labels.eFakturaArchiveLinkTitle}
          stretchBorder
          onPress={() => navigateRequest(SceneProcedures.documentArchiveScene(invoices))}
        />
      </ScrollView>
    </SceneBackground>
  );
};

/** The agreements on electronic invoices, and the invoices. */
export const EFakturaMenuScene = sceneConnect(EFakturaMenu, {
  sceneType: SceneType.EFAKTURA_MENU,
});
