import { useSbabLoanDetails } from '~/api/queries/loans/useSbabLoanDetails';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { ProviderLoanDetails } from './ProviderLoanDetails';
import { getSbabLoanDetailsInformation } from './sbabLoanDetails';

export const SbabDetails = ({ sbabLoanId, address }: { sbabLoanId: number; address: string }) => {
  const { labels } = useLabelProvider<MortgageDetailsLabels>();
  const { data, isLoading, error } = useSbabLoanDetails({ loanId: sbabLoanId });
  const details = getSbabLoanDetailsInformation({ sbabLoanDetails: data, i18n: useIntl(), labels });
  return (
    <ProviderLoanDetails
      isLoading={isLoading}
      error={data ? undefined : error}
      address={address}
      sections={[{ title: labels.loanDetailsHeaderLabel, details }]}
    />
  );
};
