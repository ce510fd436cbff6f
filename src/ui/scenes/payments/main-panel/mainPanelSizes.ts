import type { EdgeInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

/** Without the safe area. */
export const MAIN_KEYBOARD_HEIGHT = 270;

export const getMainHeaderHeight = (topInset: number) => 120 + topInset;

/** The amount, which lies beneath the other panels. */
export const getPaymentSharedPanelMainConfig = ({
  top,
}: Pick<EdgeInsets, 'top'>): PanelConfiguration => ({
  key: PaymentSharedPanels.MAIN,
  headerHeight: getMainHeaderHeight(top),
  nextupHeight: 0,
  disableScroll: true,
});
