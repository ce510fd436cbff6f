import type { SaxoInvestmentAgreement } from '~/api/types/investmentAgreements';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';

type Access = Pick<SaxoInvestmentAgreement, 'ssoUrl' | 'saxoUserId' | 'redirectUrl'>;

/** Opens the trading platform, if the bank tells all that its login needs. */
export const useOpenSaxoPlatform = () => {
  const { navigateRequest } = useAppNavigation();
  return ({ ssoUrl, saxoUserId, redirectUrl }: Access) => {
    if (ssoUrl && saxoUserId && redirectUrl) {
      navigateRequest(
        MutedSceneProcedures.saxoInvestmentWebViewScene({
          url: ssoUrl,
          userId: saxoUserId,
          redirectUrl,
        }),
      );
    }
  };
};
