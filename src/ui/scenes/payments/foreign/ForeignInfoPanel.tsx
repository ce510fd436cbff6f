import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { PaymentPanel } from '~/ui/scenes/payments/shared/PaymentPanel';
import type { ForeignPanelProps } from './PaymentSharedForeignPanelAccountFrom';
import type { ForeignRowProps } from './rows/ForeignRowProps';

export type ForeignInfoPanelProps = ForeignPanelProps & ForeignRowProps & { currentIndex: number };

type Props = Pick<ForeignInfoPanelProps, 'panel' | 'isEnabled' | 'currentIndex'> & {
  /** Shown while another panel is open. */
  headerRows: readonly PanelHeaderLine[];
  children: ReactNode;
};

/** A panel of boxes, each of which opens what changes it. */
export const ForeignInfoPanel = ({
  panel,
  isEnabled,
  currentIndex,
  headerRows,
  children,
}: Props) => (
  <PaymentPanel
    panel={panel}
    isEnabled={isEnabled}
    headerRows={panel.index === currentIndex ? undefined : headerRows}
    color={colorScheme.commonColors.payment.bg.variation3}
  >
    <View style={styles.rows}>{children}</View>
  </PaymentPanel>
);

/** Below the handle of the panel. */
const styles = StyleSheet.create({ rows: { paddingTop: 40 } });
