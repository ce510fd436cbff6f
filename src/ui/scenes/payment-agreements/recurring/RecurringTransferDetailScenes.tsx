import { useRecurringTransferDetails } from '~/api/queries/paymentAgreements/useRecurringTransferDetails';
import { useRepeatingPensionDetails } from '~/api/queries/paymentAgreements/useRepeatingPensionDetails';
import type { PaymentAgreementKeyPayload } from '~/api/types/paymentAgreements';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import type { LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { PaymentAgreementDetails } from '../details/PaymentAgreementDetails';
import {
  getRecurringTransferDetailsInformation,
  getRepeatingPensionDetailsInformation,
  type RecurringTransferLabels,
} from './recurringTransferRows';

const useRowContext = () => {
  const { labels } = useLabelProvider<RecurringTransferLabels>(
    SceneType.PAYMENT_RECURRING_TRANSFER_DETAIL,
  );
  const { labels: formLabels } = useLabelProvider<{ frequencyHelpTexts?: readonly LabelMapping[] }>(
    SceneType.RECURRING_TRANSFER_CREATE_EDIT,
  );
  return { formats: useIntl(), labels, frequencyHelpTexts: formLabels.frequencyHelpTexts ?? [] };
};

type Props = SceneProps<PaymentAgreementKeyPayload>;

const RecurringTransferDetail = ({ route }: Props) => {
  const { paymentAgreementCombinedKey } = route.params.payload;
  const { data, isLoading, error } = useRecurringTransferDetails({ paymentAgreementCombinedKey });
  const context = useRowContext();
  return (
    <PaymentAgreementDetails
      isLoading={isLoading}
      error={data ? undefined : error}
      badgeIcon="coinsCircleArrow"
      description={context.labels.recurringTransferHeader}
      formattedAmount={data && formatMoney(context.formats, data.amount)}
      details={data ? getRecurringTransferDetailsInformation(data, context) : []}
    />
  );
};

const RepeatingPensionDetail = ({ route }: Props) => {
  const { paymentAgreementCombinedKey } = route.params.payload;
  const { data, isLoading, error } = useRepeatingPensionDetails({ paymentAgreementCombinedKey });
  const context = useRowContext();
  return (
    <PaymentAgreementDetails
      isLoading={isLoading}
      error={data ? undefined : error}
      badgeIcon="coinsCircleArrow"
      description={context.labels.recurringTransferHeader}
      formattedAmount={data && formatMoney(context.formats, data.actualAmount)}
      details={data ? getRepeatingPensionDetailsInformation(data, context) : []}
    />
  );
};

export const PaymentRecurringTransferDetailScene = sceneConnect(RecurringTransferDetail, {
  sceneType: SceneType.PAYMENT_RECURRING_TRANSFER_DETAIL,
});

export const PaymentRepeatingPensionDetailScene = sceneConnect(RepeatingPensionDetail, {
  sceneType: SceneType.PAYMENT_REPEATING_PENSION_DETAIL,
});
