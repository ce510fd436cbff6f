import { GiroSystemTypeSE } from '~/api/types/enums';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { ScannerType } from '~/ui/scenes/payments/giro-scanner/GiroScannerRequest';
import { PanelButtonScanner } from '~/ui/scenes/payments/giro-scanner/PanelButtonScanner';
import { useGiroScannerScene } from '~/ui/scenes/payments/giro-scanner/useGiroScannerScene';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { type GiroReceiverProps, useGiroReceiver } from './useGiroReceiver';

const { BANKGIRO, PLUSGIRO } = GiroSystemTypeSE;

const scannerTypes = {
  [BANKGIRO]: ScannerType.BANKGIRO_SE,
  [PLUSGIRO]: ScannerType.PLUSGIRO_SE,
} as const;

/** Reads a giro number from a bill. The number alone doesn't say of which system it is. */
export const PanelButtonSEGiroScanner = (props: GiroReceiverProps) => {
  const labels = usePaymentLabels();
  const { openScanner } = useGiroScannerScene();
  const takeReceiver = useGiroReceiver(props);

  const scan = async () => {
    const { payload } = await Dialog.showActionSheet({
      title: labels.selectGiroTypeDialogTitle,
      actions: [
        { id: BANKGIRO, title: labels.bankgiro },
        { id: PLUSGIRO, title: labels.plusgiro },
      ],
    });
    const giroType = [BANKGIRO, PLUSGIRO].find((type) => type === payload?.actionId);
    if (!giroType) {
      return;
    }
    const { fullResult } = await openScanner({
      isGiroScannerSupported: true,
      scannerType: scannerTypes[giroType],
    });
    takeReceiver({ giroType, giroNumber: fullResult });
  };
  // The customer may leave the scanner without an answer.
  return (
    <PanelButtonScanner buttonLabel={labels.giroScannerButtonLabel} onPress={() => void scan()} />
  );
};
