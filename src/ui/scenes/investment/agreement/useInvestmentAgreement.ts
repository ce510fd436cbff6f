import { useState } from 'react';
import { useInvestmentAgreementSecurities } from '~/api/queries/investment/useInvestmentAgreementSecurities';
import { useInvestmentAgreementTransactions } from '~/api/queries/investment/useInvestmentAgreementTransactions';
import { dateUtc } from '~/base/helpers/dates';

const YEARS_OF_TRANSACTIONS = 20;

/** What an agreement holds, and what was bought and sold for it, the newest first. */
export const useInvestmentAgreement = (investmentAgreementId: string) => {
  const [now] = useState(() => dateUtc());
  const securities = useInvestmentAgreementSecurities({ investmentAgreementId });
  const transactions = useInvestmentAgreementTransactions({
    investmentAgreementId,
    startDateTime: now.subtract(YEARS_OF_TRANSACTIONS, 'years').toISOString(),
    endDateTime: now.toISOString(),
  });
  return {
    investmentAgreementSecurities: securities.data,
    securitiesError: securities.error,
    isLoadingInvestmentAgreementSecurities: securities.isLoading,
    investmentAgreementTransactions:
      transactions.data &&
      [...transactions.data].sort(
        (a, b) => Date.parse(b.settlementDate) - Date.parse(a.settlementDate),
      ),
    transactionsError: transactions.error,
    isLoadingInvestmentAgreementTransactions: transactions.isLoading,
  };
};
