/*
 * Runs ScanPayContainer with a fake upload that only waits on sleep(3000) and an exit that
 * navigates back.
 */
import { useNavigation } from '@react-navigation/native';
import { sleep } from '~/base/helpers/sleep';
import { ScanPayContainer } from '~/ui/scenes/payments/scan-pay/ScanPayContainer';

export const UICatalogScanPay = () => {
  const navigation = useNavigation();
  return <ScanPayContainer upload={() => sleep(3000)} onExitPayment={() => navigation.goBack()} />;
};
