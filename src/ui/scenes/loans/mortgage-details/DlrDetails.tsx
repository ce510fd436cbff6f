import type { DlrLoan } from '~/api/types/mortgageLoans';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { DlrKreditLogo } from '../LenderLogos';
import { formatDlrLoanForDescriptionList, getDlrLoanDetailsInformation } from './dlrLoanDetails';
import type { MortgageDetailsLabels } from './MortgageDetailsLabels';
import { ProviderLoanDetails } from './ProviderLoanDetails';

export const DlrDetails = ({ dlrLoan, address }: { dlrLoan: DlrLoan; address: string }) => {
  const { labels } = useLabelProvider<MortgageDetailsLabels>();
  const details = formatDlrLoanForDescriptionList(
    getDlrLoanDetailsInformation(dlrLoan, labels, useIntl()),
  );
  return (
    <ProviderLoanDetails
      address={address}
      logo={<DlrKreditLogo />}
      sections={[{ title: labels.loanDetailsHeaderLabel, details }]}
    />
  );
};
