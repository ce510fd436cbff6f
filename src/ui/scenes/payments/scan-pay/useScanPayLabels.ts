import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';

type Label =
  | `sceneTitle${'ScanPay' | 'Send' | 'Success'}`
  | 'cameraPendingLabel'
  | 'libraryPendingLabel'
  | 'cameraOverlayLabel'
  | 'newScanButtonLabel'
  | 'sendButtonLabel'
  | `response${'Title' | 'Body' | 'ButtonLabel'}`;

/** Also for the header and the catalogue, which stand outside the scene. */
export const useScanPayLabels = () => useLabelProvider<Label>(SceneType.PAYMENT_SCAN_PAY).labels;
