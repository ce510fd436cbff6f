import { SceneType } from '~/content/dataContext/SceneType';
import { sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ScanPayContainer } from './ScanPayContainer';
import { useUploadPaperflowVoucher } from './useUploadPaperflowVoucher';

const PaymentScanPay = () => {
  const { upload } = useUploadPaperflowVoucher();
  const { navigateCloseOverlay } = useAppNavigation();
  return <ScanPayContainer upload={upload} onExitPayment={navigateCloseOverlay} />;
};

/** The customer sends the picture of a bill. It comes back as a payment to approve. */
export const PaymentScanPayScene = sceneConnect(PaymentScanPay, {
  sceneType: SceneType.PAYMENT_SCAN_PAY,
});
