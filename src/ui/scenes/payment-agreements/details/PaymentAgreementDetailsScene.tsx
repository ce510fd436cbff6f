import { usePaymentAgreementsDetails } from '~/api/queries/paymentAgreements/usePaymentAgreementsDetails';
import { SceneType } from '~/content/dataContext/SceneType';
import { NAVIGATE_BACK_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { PaymentAgreementDetails } from './PaymentAgreementDetails';
import type { PaymentAgreementDetailsPayload } from './PaymentAgreementDetailsPayload';
import { usePaymentAgreementDetailsDescription } from './usePaymentAgreementDetailsDescription';

const AgreementDetails = ({ route }: SceneProps<PaymentAgreementDetailsPayload>) => {
  const { paymentAgreementType, paymentAgreementCombinedKey } = route.params.payload;
  const { data, isFetching, error } = usePaymentAgreementsDetails({ paymentAgreementCombinedKey });
  const description = usePaymentAgreementDetailsDescription(paymentAgreementType, data);
  return (
    <PaymentAgreementDetails
      isLoading={isFetching}
      error={data ? undefined : error}
      errorConfig={NAVIGATE_BACK_ERROR_CONFIG}
      {...description}
    />
  );
};

/** How a creditor collects its bills. */
export const PaymentAgreementDetailsScene = sceneConnect(AgreementDetails, {
  sceneType: SceneType.PAYMENT_AGREEMENT_DETAILS,
});
