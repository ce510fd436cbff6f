import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { LoanProvider } from '../LoanProvider';
import { BrfDetails } from './BrfDetails';
import { DlrDetails } from './DlrDetails';
import type { MortgageDetailsPayload } from './MortgageDetailsPayload';
import { SbabDetails } from './SbabDetails';
import { ZodarivorevDetails } from './ZodarivorevDetails';

const LenderDetails = ({
  loanData,
  address = '',
  loanSurveillance,
}: Partial<MortgageDetailsPayload>) => {
  switch (loanData?.loanProvider) {
    case LoanProvider.ZODARIVOREV:
      return (
        <ZodarivorevDetails
          mortgageLoanId={loanData.id}
          address={address}
          allMortgageLoanIdList={loanData.allMortgageLoanIdList}
          loanSurveillance={loanSurveillance}
        />
      );
    case LoanProvider.DLR:
      return <DlrDetails dlrLoan={loanData.dlrLoan} address={address} />;
    case LoanProvider.SBAB:
      return <SbabDetails sbabLoanId={loanData.id} address={address} />;
    case LoanProvider.BRF:
      return <BrfDetails brfLoanId={loanData.id} />;
    default:
      return null;
  }
};

const MortgageDetails = ({ route }: SceneProps<MortgageDetailsPayload>) => (
  <HubSpokeContainer>
    <LenderDetails {...route.params.payload} />
  </HubSpokeContainer>
);

/** Everything a lender tells of one mortgage loan. */
export const MortgageDetailsScene = sceneConnect(MortgageDetails, {
  sceneType: SceneType.MORTGAGE_DETAILS,
});
