import type {
  InvestmentAgreementReturn,
  InvestmentAgreementReturnOverYear,
  InvestmentAgreementReturnTotal,
} from '~/api/types/investmentAgreements';
import { hasValue } from './plainValueGuards';

export const isInvestmentAgreementReturnTotal = (
  entry: InvestmentAgreementReturn,
): entry is InvestmentAgreementReturnTotal => hasValue(entry, 'fee');

export const isInvestmentAgreementReturnOverYear = (
  entry: InvestmentAgreementReturn,
): entry is InvestmentAgreementReturnOverYear => hasValue(entry, 'profit');
