import { PaymentAgreementType } from '~/api/types/enums';
import type { PaymentAgreement } from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { PaymentAgreementListItem } from '../shared/PaymentAgreementListItem';
import {
  type AutoGiroStatusLabels,
  mapPaymentAgreementAutoGiroStatusLabel,
  mapPaymentAgreementStatusLabel,
  type StatusLabels,
} from '../shared/paymentAgreementStatusLabels';

type Labels = StatusLabels & AutoGiroStatusLabels & { sceneTitle: string };

const useDescription = (agreement: PaymentAgreement) => {
  const { labels } = useLabelProvider<Labels>(SceneType.PAYMENT_AGREEMENT_LIST);
  const intl = useIntl();
  switch (agreement.type) {
    case PaymentAgreementType.BS_AGREEMENT: {
      const { creditor, debitor, status, payment, permissions } = agreement.bsAgreement;
      const { amount, date } = payment ?? {};
      return {
        ...{ creditor, debitor, icon: 'betalingsservice' as const },
        status: mapPaymentAgreementStatusLabel(status, labels),
        value: formatMoney(intl, amount),
        note: date && intl.formatShortDate(date),
        hasMenu: Boolean(permissions?.length),
      };
    }
    case PaymentAgreementType.AUTO_GIRO: {
      const { creditor, debitor, status, paymentType } = agreement.autoGiro;
      return {
        ...{ creditor, debitor, icon: 'mail' as const, hasMenu: true },
        status: mapPaymentAgreementAutoGiroStatusLabel(status, labels),
        value: creditor?.giroNumber,
        note: paymentType,
      };
    }
    case PaymentAgreementType.AVTALE_GIRO: {
      const { creditor, debitor, status } = agreement.avtaleGiro;
      return {
        ...{ creditor, debitor, icon: 'mail' as const, hasMenu: true },
        status: mapPaymentAgreementStatusLabel(status, labels),
      };
    }
    default:
      return undefined;
  }
};

type Props = {
  agreement: PaymentAgreement;
  onContextMenuPress: (agreement: PaymentAgreement) => unknown;
};

/** An agreement by which a creditor collects its bills. */
export const PaymentAgreementItem = ({ agreement, onContextMenuPress }: Props) => {
  const { labels } = useLabelProvider<'sceneTitle'>(SceneType.PAYMENT_AGREEMENT_LIST);
  const { navigateOverlayRequest } = useAppNavigation();
  const description = useDescription(agreement);
  if (!description) {
    return null;
  }
  const { creditor, debitor, hasMenu, ...texts } = description;
  const { name = '' } = creditor ?? {};
  const { type, paymentAgreementCombinedKey } = agreement;
  return (
    <PaymentAgreementListItem
      {...texts}
      title={name}
      subtitle={debitor?.accountName}
      contextMenuLabel={[labels.sceneTitle, name, debitor?.accountName].filter(Boolean).join(', ')}
      onContextMenuPress={hasMenu ? () => onContextMenuPress(agreement) : undefined}
      onPress={() =>
        navigateOverlayRequest(
          SceneProcedures.paymentAgreementDetailsScene({
            paymentAgreementType: type,
            paymentAgreementCombinedKey,
          }),
        )
      }
    />
  );
};
