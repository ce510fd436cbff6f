/*
 * Loads one booked transaction by its key and shows it as a receipt, with a way to change its
 * text. The loaded record supplies the title, amount, rows, logo and e-invoice reference, and also
 * the texts that the edit scene starts from. A transaction that belongs to a combined posting gets
 * a stack icon in place of its logo and cannot be edited here.
 */
import { useTarnTransactionDetails } from '~/api/queries/transactions/useTarnTransactionDetails';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { SitecoreTransactionLogo } from '~/ui/views/logos/SitecoreTransactionLogo';
import type { DetailLabels } from '../detail-rows/detailFormats';
import { prepareActivityDetails } from '../detail-rows/prepareActivityDetails';
import type { EditTransactionTextPayload } from '../text-editing/EditTransactionTextPayload';
import { ActivityDetailsCard } from './ActivityDetailsCard';
import { getActivityDetailsText } from './activityDetailsSummary';
import { EInvoiceDetailsButton } from './EInvoiceDetailsButton';
import { useGetActivityDetailsAmountFormatted } from './useGetActivityDetailsAmountFormatted';

type Props = {
  /**
   * Identifies the transaction both for the query and for the edit scene.
   */
  transactionCombinedKey: string;
  /**
   * Needed only by the e-invoice button, which looks up the account's agreement with it.
   */
  accountCombinedKey: string;
  /**
   * Counts as false when left out, so the text can be edited by default.
   */
  isPartOfCombinedPosting?: boolean;
};

export const ActivityDetailsTarnTransaction = ({
  transactionCombinedKey,
  accountCombinedKey,
  isPartOfCombinedPosting = false,
}: Props) => {
  // Until the query answers, data is undefined, and every use below either tests it or passes it
  // to a helper that accepts undefined.
  const { isLoading, data, error } = useTarnTransactionDetails(transactionCombinedKey);
  const { labels } = useLabelProvider<DetailLabels>();
  const i18n = useIntl();
  const { navigateRequest } = useAppNavigation();
  const amount = useGetActivityDetailsAmountFormatted(data);
  // The error is withheld once there is data, so a failed refetch does not disturb a receipt that
  // is already on the screen.
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);

  // Does nothing before the details have loaded, because the payload needs the current texts.
  const editText = () => {
    if (data) {
      // Both texts are sent, the customer's own and the bank's, so the edit scene can tell them
      // apart. The title cannot serve here, as it holds only the one that won.
      const { customizedText, transactionText } = data.commonData;
      const payload: EditTransactionTextPayload = {
        transactionCombinedKey,
        customizedText,
        transactionText,
      };
      navigateRequest(MutedSceneProcedures.editTransactionTextScene(payload));
    }
  };
  // The edit handler is undefined for a combined posting, so the receipt is given no edit action
  // at all. The icon needs no loaded data in that case, but the logo does.
  return (
    <ActivityDetailsCard
      isLoading={isLoading}
      paddingBottom={30}
      title={getActivityDetailsText(data)}
      subtitle={amount}
      details={data && prepareActivityDetails(data, labels, i18n)}
      renderIcon={() =>
        isPartOfCombinedPosting ? (
          <BadgeIcon icon80Name="stack" size="large" />
        ) : (
          data && <SitecoreTransactionLogo transcation={data} size="large" />
        )
      }
      renderDetailsButton={() => (
        <EInvoiceDetailsButton
          eFaktura={data?.externalReferences?.eFaktura}
          accountCombinedKey={accountCombinedKey}
        />
      )}
      onEditText={isPartOfCombinedPosting ? undefined : editText}
    />
  );
};
