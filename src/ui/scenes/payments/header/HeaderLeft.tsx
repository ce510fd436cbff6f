import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { NavigationHeaderUI } from '~/ui/components/headers/NavigationHeaderUI';
import { NAVIGATION_BAR_HEIGHT } from '~/ui/components/headers/navigationSizes';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { DocumentType } from '~/ui/scenes/documents/shared/DocumentConfig';
import { useShowEInvoice } from '~/ui/scenes/outbox/shared/useShowEInvoice';
import { isEInvoicePayment } from '~/ui/scenes/payments/internal/isEInvoicePayment';
import { usePaymentLabels } from '~/ui/scenes/payments/internal/usePaymentLabels';
import { useScanAndPayEnabled } from '~/ui/scenes/payments/shared/useScanAndPayEnabled';
import { usePaymentRouteParams } from './usePaymentRouteParams';

const testIds = obtainFunctionalTestElements(SceneType.PAYMENT_ROOT);

/** Ways to the bill that is paid, or to pay a bill from its photo. */
export const HeaderLeft = () => {
  const {
    payload,
    screenReady = false,
    mainPanelActive = false,
    coverPanelActive = false,
  } = usePaymentRouteParams();
  const labels = usePaymentLabels();
  const isScanAndPayEnabled = useScanAndPayEnabled().enabled === true;
  const showEInvoice = useShowEInvoice();
  const { navigateRequest } = useAppNavigation();
  const { commonColors, mutedColors } = colorScheme;
  const { color } = (coverPanelActive ? mutedColors.mute1 : commonColors.payment).fg;
  const { voucher, eInvoiceId, agreementCombinedKey = '' } = payload ?? {};
  const isEInvoice = isEInvoicePayment(payload);

  const openVoucher = () =>
    navigateRequest(
      MutedSceneProcedures.documentViewerScene({
        sceneTitle: voucher?.recipientName,
        documentConfig: { type: DocumentType.SCANNED, imageUrl: voucher?.imageUrl },
      }),
    );
  const openEInvoice = () => {
    if (eInvoiceId) {
      showEInvoice({ agreementCombinedKey, id: eInvoiceId });
    }
  };
  const isUsable = mainPanelActive || isEInvoice;
  return (
    <TransitionFade show={screenReady && isUsable} aria-hidden={!isUsable}>
      <NavigationHeaderUI>
        <View style={styles.bar}>
          {isScanAndPayEnabled && voucher && (
            <IconN80Button
              name="scanDoc"
              color={color}
              accessibilityLabel={labels.accessibilityButtonDocument}
              testID={testIds.viewScannedDocument}
              onPress={openVoucher}
            />
          )}
          {isScanAndPayEnabled && !payload && (
            <IconN80Button
              name="camera"
              color={color}
              accessibilityLabel={labels.accessibilityButtonScanPay}
              testID={testIds.scanPay}
              onPress={() =>
                navigateRequest(SceneProcedures.paymentScanPayScene({ isScanPayOverlay: false }))
              }
            />
          )}
          {isEInvoice && (
            <IconN80Button
              name="scanDoc"
              color={color}
              accessibilityLabel={labels.accessibilityButtonDocument}
              onPress={openEInvoice}
            />
          )}
        </View>
      </NavigationHeaderUI>
    </TransitionFade>
  );
};

const styles = StyleSheet.create({
  // The icon begins where the lines below it do.
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: NAVIGATION_BAR_HEIGHT,
    paddingLeft: 8,
  },
});
