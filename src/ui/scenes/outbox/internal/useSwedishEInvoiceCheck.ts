import { isGiroSystemTypeSE } from '~/api/guards/giroGuards';
import { isEInvoiceSwedenPaymentItem } from '~/api/guards/paymentItemGuards';
import { queryClient } from '~/api/provider/queryClient';
import { useApi } from '~/api/provider/useApi';
import { getGetGiroCreditorSwedenDetailsQueryOptions } from '~/api/queries/payments/useGetGiroCreditorSwedenDetails';
import type { EInvoiceSwedenPaymentItem } from '~/api/types/paymentItems';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { EInvoiceItem } from '../shared/paymentItemKinds';
import { fetchSwedishEInvoice } from './fetchSwedishEInvoice';
import { keepAllowed } from './keepAllowed';
import { isPayableTo } from './swedishEInvoiceRules';

const ACTIVITY_ID = 'VALIDATE_EINVOICE_SE_PAYMENT_ACTIVITY_ID';

type LabelKey =
  | 'missingEinvoiceSwedenCreditorValidationHeaderTitle'
  | 'missingEinvoiceSwedenCreditorValidationText'
  | 'missingEinvoiceSwedenCreditorValidationButtonText'
  | 'missingPartialEinvoiceSwedenCreditorValidationTitle'
  | 'missingPartialEinvoiceSwedenCreditorValidationText'
  | 'missingPartialEinvoiceSwedenCreditorValidationCancelButtonLabel'
  | 'missingPartialEinvoiceSwedenCreditorValidationAcceptButtonLabel';

/** Keeps the Swedish e-invoices that their receivers will accept the money of, if the customer goes on. */
export const useSwedishEInvoiceCheck = () => {
  const api = useApi();
  const { labels } = useLabelProvider<LabelKey>(SceneType.OUTBOX_PAYMENT);
  const { startGlobalActivity, stopGlobalActivity } = useGlobalActivity();
  const dispatchError = useDispatchError();

  const isPayable = async ({ eInvoiceSeItem }: EInvoiceSwedenPaymentItem) => {
    const { giroNumber, giroType } = eInvoiceSeItem.giroData;
    if (!isGiroSystemTypeSE(giroType)) {
      return false;
    }
    const [creditor, eInvoice] = await Promise.all([
      queryClient.fetchQuery(
        getGetGiroCreditorSwedenDetailsQueryOptions(api, { giroNumber, giroType }),
      ),
      fetchSwedishEInvoice(api, eInvoiceSeItem),
    ]);
    return isPayableTo(creditor, eInvoice);
  };

  const keepPayable = async (items: readonly EInvoiceSwedenPaymentItem[]) => {
    void startGlobalActivity(ACTIVITY_ID, {
      backgroundColor: colorScheme.mutedColors.mute1.bg.color,
    });
    const answers = await Promise.all(items.map(isPayable)).finally(
      () => void stopGlobalActivity(ACTIVITY_ID),
    );
    return keepAllowed(items, (item) => answers[items.indexOf(item)] === true, {
      none: {
        title: labels.missingEinvoiceSwedenCreditorValidationHeaderTitle,
        message: labels.missingEinvoiceSwedenCreditorValidationText,
        accept: labels.missingEinvoiceSwedenCreditorValidationButtonText,
      },
      some: {
        title: labels.missingPartialEinvoiceSwedenCreditorValidationTitle,
        message: labels.missingPartialEinvoiceSwedenCreditorValidationText,
        cancel: labels.missingPartialEinvoiceSwedenCreditorValidationCancelButtonLabel,
        accept: labels.missingPartialEinvoiceSwedenCreditorValidationAcceptButtonLabel,
      },
    });
  };

  return async (items: readonly EInvoiceItem[]): Promise<readonly EInvoiceItem[]> => {
    const swedish = items.filter(isEInvoiceSwedenPaymentItem);
    return swedish.length === 0
      ? items
      : keepPayable(swedish).catch((error) => {
          dispatchError(error, NO_ACTION_ERROR_CONFIG);
          return [];
        });
  };
};
