import { StyleSheet } from 'react-native';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { ScannerType } from '~/ui/scenes/payments/giro-scanner/GiroScannerRequest';
import { ScannerView } from '~/ui/scenes/payments/giro-scanner/ScannerView';
import { useIsGiroScannerSupported } from '~/ui/scenes/payments/giro-scanner/useIsGiroScannerSupported';

export const UICatalogGiroScanner = () => {
  const { isSupported } = useIsGiroScannerSupported();
  return (
    <SceneBackground navHeaderTop>
      <ScannerView
        scannerType={ScannerType.GIRO_DK}
        isSupported={isSupported === true}
        onResult={({ fullResult }) =>
          Dialog.showAlert({ title: 'Giro number found', message: fullResult })
        }
        style={[styles.scanner, { backgroundColor: colorScheme.staticColors.black.color }]}
      />
    </SceneBackground>
  );
};

const styles = StyleSheet.create({ scanner: { flex: 1 } });
