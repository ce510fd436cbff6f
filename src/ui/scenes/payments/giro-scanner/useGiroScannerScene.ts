import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { GiroScannerRequest, GiroScanResult } from './GiroScannerRequest';

/**
 * Has the customer scan a slip. The answer never comes if they leave the scanner instead: hold no
 * spinner and no lock while you wait.
 */
export const useGiroScannerScene = () => {
  const { navigateOverlayRequest } = useAppNavigation();
  const openScanner = (request: Omit<GiroScannerRequest, 'onResult'>) =>
    new Promise<GiroScanResult>((onResult) => {
      navigateOverlayRequest(SceneProcedures.giroScannerScene({ ...request, onResult }));
    });
  return { openScanner };
};
