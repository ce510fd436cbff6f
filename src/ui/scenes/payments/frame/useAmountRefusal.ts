import { VyxApiError } from '~/api/errors/VyxApiError';
import { VyxApiErrorCode } from '~/api/errors/VyxApiErrorCode';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

type Labels = 'exceedsIndividualLimitDialogTitle' | 'exceedsBankLimitDialogTitle';

/** What stands at the amount after the bank has refused a payment because of it. */
export const useAmountRefusal = () => {
  const { labels } = useLabelProvider<Labels>(SceneType.PAYMENT_APPROVE);

  return (error: unknown) => {
    switch (error instanceof VyxApiError && error.code) {
      case VyxApiErrorCode.AMOUNT_EXCEEDS_INDIVIDUAL_LIMIT_KSOB113E:
        return labels.exceedsIndividualLimitDialogTitle;
      case VyxApiErrorCode.AMOUNT_EXCEEDS_BANK_LIMIT_NATIVE_CURRENCY_KSOB112E:
      case VyxApiErrorCode.AMOUNT_EXCEEDS_BANK_LIMIT_OTHER_CURRENCY_KSOB114E:
        return labels.exceedsBankLimitDialogTitle;
      default:
        return undefined;
    }
  };
};
