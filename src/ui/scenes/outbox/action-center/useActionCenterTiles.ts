import { Country } from '~/api/types/Country';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useNotificationsCountForSelectedAgreements } from '~/core/accountHolders/useNotificationsCountForSelectedAgreements';
import { SitecoreFeatureFlagName } from '~/core/featureFlags/SitecoreFeatureFlagName';
import { useSitecoreFeatureFlag } from '~/core/featureFlags/useSitecoreFeatureFlag';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import type { IconN480Name } from '~/ui/components/icons/IconMapN480';

const testIds = obtainFunctionalTestElements(SceneType.ACTION_CENTER);
const countriesWithEInvoices: readonly Country[] = [Country.SE, Country.NO];

type LabelKey =
  | 'cardContentCommunicationLabel'
  | 'cardContentOutboxEInvoiceLabel'
  | 'cardContentOutboxLabel'
  | 'cardContentDocumentLabel'
  | 'cardContentPaymentFilesLabel';

type Tile = {
  title: string;
  icon: IconN480Name;
  count: number;
  isShown: boolean;
  scene: SceneConfig;
  testID?: string;
};

/** What can wait for the customer at this bank, and how much of it does. */
export const useActionCenterTiles = (): readonly Tile[] => {
  const { labels } = useLabelProvider<LabelKey>();
  const { country } = useIntl();
  const { data: counts } = useNotificationsCountForSelectedAgreements();
  const hasPayments = useSitecoreFeatureFlag(SitecoreFeatureFlagName.PAYMENTS);
  const tiles: readonly Tile[] = [
    {
      title: labels.cardContentCommunicationLabel,
      icon: 'envelopeLetter',
      count: counts.numberOfUnreadMessagesNotifications,
      isShown: useSitecoreFeatureFlag(SitecoreFeatureFlagName.COMMUNICATION),
      scene: SceneProcedures.communicationEntryScene(),
      testID: testIds.messagesButton,
    },
    {
      title: labels.cardContentOutboxEInvoiceLabel,
      icon: 'eFaktura',
      count: counts.numberOfEInvoiceNotifications,
      isShown: hasPayments && countriesWithEInvoices.includes(country),
      scene: SceneProcedures.outboxPaymentScene({
        shouldFilterByEInvoice: true,
        sceneTitle: labels.cardContentOutboxEInvoiceLabel,
        headerIcon: 'eFaktura',
      }),
    },
    {
      title: labels.cardContentOutboxLabel,
      icon: 'moneyCheckmark',
      count: counts.numberOfPaymentsNotifications,
      isShown: hasPayments,
      scene: SceneProcedures.outboxPaymentScene({}),
      testID: testIds.paymentButton,
    },
    {
      title: labels.cardContentDocumentLabel,
      icon: 'documentsPen',
      count: counts.numberOfUnsignedDocumentsNotifications,
      isShown: useSitecoreFeatureFlag(SitecoreFeatureFlagName.DOCUMENTS_FOR_SIGNING),
      scene: SceneProcedures.documentScene(),
      testID: testIds.documentsButton,
    },
    {
      title: labels.cardContentPaymentFilesLabel,
      icon: 'paymentFiles',
      count: counts.numberOfPaymentsFilesNotifications,
      isShown: useSitecoreFeatureFlag(SitecoreFeatureFlagName.IMPORT_FILE_FOR_PAYMENT),
      scene: SceneProcedures.paymentFilesScene(),
    },
  ];
  return tiles.filter(({ isShown }) => isShown);
};
