import { usePaymentAgreementsDetails } from '~/api/queries/paymentAgreements/usePaymentAgreementsDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { PaymentAgreementDetails } from './PaymentAgreementDetails';
import type { PaymentAgreementDetailsPayload } from './PaymentAgreementDetailsPayload';
import { usePaymentAgreementDetailsDescription } from './usePaymentAgreementDetailsDescription';

const AgreementDetails = ({ route }: SceneProps<PaymentAgreementDetailsPayload>) => {
  const { paymentAgreementType, paymentAgreementCombinedKey } = route.params.payload;
  const { data, isFetching, error } = usePaymentAgreementsDetails({ paymentAgreementCombinedKey });
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  const description = usePaymentAgreementDetailsDescription(paymentAgreementType, data);
  return <PaymentAgreementDetails isLoading={isFetching} {...description} />;
};

/** How a creditor collects its bills. */
export const PaymentAgreementDetailsScene = sceneConnect(AgreementDetails, {
  sceneType: SceneType.PAYMENT_AGREEMENT_DETAILS,
});
