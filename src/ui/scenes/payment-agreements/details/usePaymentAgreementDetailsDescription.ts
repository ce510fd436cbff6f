import { PaymentAgreementType } from '~/api/types/enums';
import type { PaymentAgreementsDetails } from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import type { AutoGiroStatusLabels } from '../shared/paymentAgreementStatusLabels';
import {
  type DetailLabels,
  getAutoGiroAgreementDetailsInformation,
  getAvtalegiroAgreementDetailsInformation,
  getBsAgreementDetailsInformation,
} from './paymentAgreementDetailRows';

type Description = {
  badgeIcon?: IconN80Name;
  description?: string;
  formattedAmount?: string;
  details: readonly DescriptionListItem[];
};

export const usePaymentAgreementDetailsDescription = (
  paymentAgreementType: PaymentAgreementType,
  details?: PaymentAgreementsDetails,
): Description => {
  const { labels } = useLabelProvider<DetailLabels>(SceneType.PAYMENT_AGREEMENT_DETAILS);
  const { labels: statusLabels } = useLabelProvider<AutoGiroStatusLabels>(
    SceneType.PAYMENT_AGREEMENT_LIST,
  );
  const intl = useIntl();
  const { bsAgreementDetails, autoGiroAgreementDetails, avtaleGiroAgreementDetails } =
    details ?? {};
  if (paymentAgreementType === PaymentAgreementType.BS_AGREEMENT && bsAgreementDetails) {
    return {
      badgeIcon: 'betalingsservice',
      description: bsAgreementDetails.pbsCreditorName,
      // They are collected in Danish kroner only, on the Faroe Islands too.
      formattedAmount: intl.formatCurrency(bsAgreementDetails.amount, 'DKK', {
        showCurrencyDisplay: true,
      }),
      details: getBsAgreementDetailsInformation(bsAgreementDetails, intl, labels),
    };
  }
  if (paymentAgreementType === PaymentAgreementType.AUTO_GIRO && autoGiroAgreementDetails) {
    return {
      badgeIcon: 'mail',
      description: autoGiroAgreementDetails.creditorName,
      details: getAutoGiroAgreementDetailsInformation(autoGiroAgreementDetails, intl, {
        ...labels,
        ...statusLabels,
      }),
    };
  }
  if (paymentAgreementType === PaymentAgreementType.AVTALE_GIRO && avtaleGiroAgreementDetails) {
    return {
      badgeIcon: 'mail',
      description: avtaleGiroAgreementDetails.creditorName,
      details: getAvtalegiroAgreementDetailsInformation(avtaleGiroAgreementDetails, intl, labels),
    };
  }
  return { details: [] };
};
