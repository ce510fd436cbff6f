/*
 * Loads one future payment by its key and shows it as a receipt. The same loaded record feeds the
 * title, the amount, the rows, the logo and the e-invoice button, and all of them must cope with
 * it being undefined until the query answers. Labels come from this scene and from two others that
 * already hold the texts for payment codes and frequencies.
 */
import { useFuturePaymentDetails } from '~/api/queries/futurePayments/useFuturePaymentDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { InfoTextNote } from '~/ui/components/receipt/InfoTextNote';
import { SitecoreTransactionLogo } from '~/ui/views/logos/SitecoreTransactionLogo';
import type { DetailLabels } from '../detail-rows/detailFormats';
import {
  getScheduledPaymentEfaktura,
  prepareFutureActivityDetails,
} from '../detail-rows/prepareFutureActivityDetails';
import { ActivityDetailsCard } from './ActivityDetailsCard';
import { getActivityDetailsText } from './activityDetailsSummary';
import { EInvoiceDetailsButton } from './EInvoiceDetailsButton';
import { useGetActivityDetailsAmountFormatted } from './useGetActivityDetailsAmountFormatted';

type Props = { futurePaymentCombinedKey: string; accountCombinedKey: string };

/**
 * Each mapping is optional, so the code that receives one must accept undefined.
 */
type Mappings<Key extends string> = { readonly [Label in Key]?: readonly LabelMapping[] };

export const ActivityDetailsFuturePayment = ({
  futurePaymentCombinedKey,
  accountCombinedKey,
}: Props) => {
  // While loading, data is undefined: the rows and the logo are then skipped by a data check, and
  // the title helper gives undefined.
  const { isLoading, data, error } = useFuturePaymentDetails({ futurePaymentCombinedKey });
  const { labels } = useLabelProvider<DetailLabels>();
  // Payment codes are worded in the foreign transfer scene's labels. They are merged into this
  // scene's labels below as futureDetailsPaymentCodes, so the row builders find them in one
  // object.
  const { paymentCodes } = useLabelProvider<Mappings<'paymentCodes'>>(
    SceneType.FOREIGN_TRANSFER,
  ).labels;
  // Passed as an argument of its own, not merged into the labels as the payment codes are.
  const { frequencyHelpTexts } = useLabelProvider<Mappings<'frequencyHelpTexts'>>(
    SceneType.RECURRING_TRANSFER_CREATE_EDIT,
  ).labels;
  const i18n = useIntl();
  // The second argument asks for the currency to be shown along with the number; the other users
  // of this hook leave it off.
  const amount = useGetActivityDetailsAmountFormatted(data, true);
  // An error counts only while there is nothing to show. If a later fetch fails with data at hand,
  // the handler gets undefined and the receipt stays.
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);

  return (
    <ActivityDetailsCard
      isLoading={isLoading}
      paddingBottom={50}
      title={getActivityDetailsText(data)}
      subtitle={amount}
      details={
        data &&
        prepareFutureActivityDetails(
          data,
          { ...labels, futureDetailsPaymentCodes: paymentCodes } as DetailLabels,
          i18n,
          frequencyHelpTexts,
        )
      }
      renderIcon={() => data && <SitecoreTransactionLogo transcation={data} size="large" />}
      renderDetailsButton={() => (
        <EInvoiceDetailsButton
          eFaktura={getScheduledPaymentEfaktura(data)}
          accountCombinedKey={accountCombinedKey}
        />
      )}
    >
      <InfoTextNote text={labels.futureDetailsCurrencyPaymentsDisclaimer} />
    </ActivityDetailsCard>
  );
};
