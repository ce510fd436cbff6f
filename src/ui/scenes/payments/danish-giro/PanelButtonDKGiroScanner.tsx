import { isGiroTypeDK } from '~/api/guards/giroGuards';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { ScannerType } from '~/ui/scenes/payments/giro-scanner/GiroScannerRequest';
import { PanelButtonScanner } from '~/ui/scenes/payments/giro-scanner/PanelButtonScanner';
import { useGiroScannerScene } from '~/ui/scenes/payments/giro-scanner/useGiroScannerScene';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { type GiroReceiverProps, useGiroReceiver } from './useGiroReceiver';

/** Reads the line at the foot of a slip. */
export const PanelButtonDKGiroScanner = (props: GiroReceiverProps) => {
  const { giroScannerButtonLabel } = usePaymentLabels();
  const { openScanner } = useGiroScannerScene();
  const takeReceiver = useGiroReceiver(props);
  const dispatchError = useDispatchError();

  const scan = async () => {
    const { giroType, creditorNumber, payeeId } = await openScanner({
      isGiroScannerSupported: true,
      scannerType: ScannerType.GIRO_DK,
    });
    if (isGiroTypeDK(giroType)) {
      takeReceiver({ giroType, creditor: creditorNumber, debitor: payeeId });
    } else {
      dispatchError(new Error('The scanned slip has no known type'), NO_ACTION_ERROR_CONFIG);
    }
  };
  // The customer may leave the scanner without an answer.
  return <PanelButtonScanner buttonLabel={giroScannerButtonLabel} onPress={() => void scan()} />;
};
