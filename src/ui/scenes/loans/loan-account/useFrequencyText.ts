/*
 * Looks up the loan's payment frequency in the label mappings of the account details scene,
 * whichever scene asks, and gives an empty string if the loan has none.
 */
import type { LoanAccountDetails } from '~/api/types/loans';
import { SceneType } from '~/content/dataContext/SceneType';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

/** How often a loan is paid, in words. */
export const useFrequencyText = ({ loanInformation }: LoanAccountDetails) => {
  const { labels } = useLabelProvider<{ frequency?: readonly LabelMapping[] }>(
    SceneType.ACCOUNT_LOAN_DETAILS,
  );
  const { frequency } = loanInformation;
  return frequency ? getLabelMapping(labels.frequency, frequency) : '';
};
