import { CategoryEvaluation } from '~/api/types/mortgageLoans';
import type { TKStatusColor } from '../getTKColorPair';

type Verdict = {
  /** Of the label on a loan in the list; what doesn't pay has none. */
  readonly chip?: { readonly color: TKStatusColor; readonly label: ListLabelKey };
  readonly label: DetailsLabelKey;
  /** From 0, a no, to 4, a yes. */
  readonly barometerValue: number;
};

export type ListLabelKey =
  | 'loanSurveillanceItemLabelVeryInteresting'
  | 'loanSurveillanceItemLabelInteresting'
  | 'loanSurveillanceItemLabelConsider';

export type DetailsLabelKey =
  | 'loanSurveillanceCategoryEvaluationVeryInteresting'
  | 'loanSurveillanceCategoryEvaluationInteresting'
  | 'loanSurveillanceCategoryEvaluationConsider'
  | 'loanSurveillanceCategoryEvaluationLesserInteresting'
  | 'loanSurveillanceCategoryEvaluationNotInteresting';

const verdicts: Readonly<Record<CategoryEvaluation, Verdict>> = {
  [CategoryEvaluation.VERY_INTERESTING]: {
    chip: { color: 'green', label: 'loanSurveillanceItemLabelVeryInteresting' },
    label: 'loanSurveillanceCategoryEvaluationVeryInteresting',
    barometerValue: 4,
  },
  [CategoryEvaluation.INTERESTING]: {
    chip: { color: 'green', label: 'loanSurveillanceItemLabelInteresting' },
    label: 'loanSurveillanceCategoryEvaluationInteresting',
    barometerValue: 3,
  },
  [CategoryEvaluation.CONSIDER]: {
    chip: { color: 'yellow', label: 'loanSurveillanceItemLabelConsider' },
    label: 'loanSurveillanceCategoryEvaluationConsider',
    barometerValue: 2,
  },
  [CategoryEvaluation.LESS_INTERESTING]: {
    label: 'loanSurveillanceCategoryEvaluationLesserInteresting',
    barometerValue: 1,
  },
  [CategoryEvaluation.NOT_INTERESTING]: {
    label: 'loanSurveillanceCategoryEvaluationNotInteresting',
    barometerValue: 0,
  },
};

/** Nothing for a verdict that a newer back end sends. */
export const getVerdict = (evaluation: CategoryEvaluation): Verdict | undefined =>
  verdicts[evaluation];
