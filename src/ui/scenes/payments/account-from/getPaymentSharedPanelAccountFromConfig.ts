import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getSmallHeaderHeight,
  getStandardHeaderHeight,
  PanelHeaderSize,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { PaymentSharedPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

const HEADER_LINES = 3;

export const getPaymentSharedPanelAccountFromConfig = (
  size: PanelHeaderSize = PanelHeaderSize.NORMAL,
): PanelConfiguration => ({
  key: PaymentSharedPanels.ACCOUNT_FROM,
  headerHeight:
    size === PanelHeaderSize.SMALL
      ? getSmallHeaderHeight(HEADER_LINES)
      : getStandardHeaderHeight(HEADER_LINES),
  nextupHeight: 0,
});
