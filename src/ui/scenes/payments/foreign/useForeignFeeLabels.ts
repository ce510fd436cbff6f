import type { ForeignTransferFee } from '~/api/types/foreignTransfers';
import { useIntl } from '~/content/formatting/useIntl';
import { compileFeeAmountLabel } from '~/content/labels/labelTemplates';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';

/** What a choice costs. */
export const useForeignFeeLabels = () => {
  const { foreignFeeAmountLabel } = usePaymentLabels();
  const { formatCurrency } = useIntl();

  const getFeeLabel = ({ flatRate = 0, currencyCode }: ForeignTransferFee) =>
    compileFeeAmountLabel(foreignFeeAmountLabel, {
      feeAmount: formatCurrency(flatRate, currencyCode, { showCurrencyDisplay: true }),
    });

  return {
    getFeeLabel,
    /** Such as "Fee 290 kr. + 0.1%"; a priority without a fee is free. */
    getPriorityFeeLabel: (fee: ForeignTransferFee | undefined, currencyCode: string) => {
      const label = getFeeLabel({ ...fee, currencyCode: fee?.currencyCode ?? currencyCode });
      return fee?.percentualRate ? `${label} + ${fee.percentualRate}%` : label;
    },
  };
};
