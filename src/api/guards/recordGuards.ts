import type { InvestmentAgreementSecurity } from '~/api/types/investmentAgreements';
import type { SbabLoan } from '~/api/types/mortgageLoans';
import type {
  BatchPaymentEventState,
  BatchPaymentEventStateWithSigningOrdinal,
} from '~/api/types/paymentsFiles';
import type { AssentLetterTerm, Term } from '~/api/types/terms';
import type { CreateTinkCredentialPayload } from '~/api/types/tink';
import { hasValue } from './plainValueGuards';

export const isAssentLetterTerm = (term: Term | AssentLetterTerm): term is AssentLetterTerm =>
  hasValue(term, 'key');

/** The list of holdings has a row of totals beside them. */
export const isInvestmentAgreementTotalRow = (
  row: Pick<InvestmentAgreementSecurity, 'isin'>,
): boolean => row.isin === 'TOTAL';

export const isSbabLoanResponse = (loans: readonly object[]): loans is readonly SbabLoan[] =>
  hasValue(loans[0], 'loanNumber');

export const isCreateTinkCredentialPayload = (
  payload: object,
): payload is CreateTinkCredentialPayload => hasValue(payload, 'originatingUserIp');

export const isBatchPaymentEventStateWithSigningOrdinal = (
  state: BatchPaymentEventState,
): state is BatchPaymentEventStateWithSigningOrdinal => hasValue(state, 'ordinal');
