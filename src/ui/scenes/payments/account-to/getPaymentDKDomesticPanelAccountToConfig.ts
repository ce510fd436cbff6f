import type { EdgeInsets } from 'react-native-safe-area-context';
import type { PanelConfiguration } from '~/ui/components/stack-panels/PanelConfiguration';
import {
  getStandardHeaderHeight,
  NEXTUP_HEADER_HEIGHT,
} from '~/ui/components/stack-panels/panelHeaderHeights';
import { PaymentSharedDomesticPanels } from '~/ui/scenes/payments/shared/PaymentSharedPanels';

export const getPaymentDKDomesticPanelAccountToConfig = ({
  bottom,
}: Pick<EdgeInsets, 'bottom'>): PanelConfiguration => ({
  key: PaymentSharedDomesticPanels.ACCOUNT_TO,
  headerHeight: getStandardHeaderHeight(3),
  nextupHeight: NEXTUP_HEADER_HEIGHT + bottom,
});
