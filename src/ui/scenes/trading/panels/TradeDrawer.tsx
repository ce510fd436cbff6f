import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import type {
  PanelConfiguration,
  PanelRecord,
} from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelDrawer } from '~/ui/components/stack-panels/StackPanelDrawer';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TradeSwipeApprove } from '~/ui/components/swipe-approve/TradeSwipeApprove';
import { SecurityTradeReceiptContainer } from '../receipt/SecurityTradeReceiptContainer';
import type { TradeApproval } from './useTradeApproval';

export type TradePanelControls = {
  /** Whether a press on the panel's header opens it. */
  readonly isEnabled: boolean;
  /** Goes on to the next panel. */
  readonly complete: () => void;
};

type Props = TradeApproval & {
  panels: readonly PanelConfiguration[];
  /** By their keys, for those who can't see which header they are on. */
  panelTitles: Readonly<Record<string, string>>;
  renderPanel: (panel: PanelRecord, controls: TradePanelControls) => ReactNode;
  initialIndex?: number;
  initialCompletedIndex?: number;
  isPanelEnabled?: (key: string) => boolean;
  /** Before a panel is opened by its header or by the one before it. */
  onPanelOpen?: (key: string) => void;
  isValid: boolean;
  swipeLabel: string;
  onSwipeApprove: () => unknown;
  onSwipeSuccessButtonPress: () => void;
};

/** The panels of an order, its approval by a swipe, and its receipt. */
export const TradeDrawer = ({
  panels,
  panelTitles,
  renderPanel,
  initialIndex = 0,
  initialCompletedIndex = 0,
  isPanelEnabled = () => true,
  onPanelOpen,
  isValid,
  swipeLabel,
  onSwipeApprove,
  onSwipeSuccessButtonPress,
  swipeApproveState,
  receiptDescription,
  displaySwipeApprove,
  onChangeSwipeApproveDisplay,
}: Props) => {
  const { bottom } = useSafeAreaInsets();
  const [currentIndex, setCurrentIndex] = useState(initialIndex);
  const [completedIndex, setCompletedIndex] = useState(initialCompletedIndex);

  const isSent =
    swipeApproveState === SwipeApproveState.PENDING ||
    swipeApproveState === SwipeApproveState.SUCCESS;
  // What was sold is no longer held, and couldn't be sold again: the receipt stays all the same.
  const canApprove = isSent || isValid;

  const openPanel = (index: number) => {
    onPanelOpen?.(panels[index]?.key ?? '');
    setCurrentIndex(index);
    if (index !== panels.length - 1) {
      onChangeSwipeApproveDisplay(false);
    }
  };

  return (
    <>
      {/* Behind the receipt, and while an order is on its way, the form stays as it was sent. */}
      <View {...useHiddenLayer(isSent, 'box-none')} style={styles.form}>
        <StackPanelDrawer
          currentIndex={currentIndex}
          completedIndex={completedIndex}
          panelConfigurations={panels.map((panel) => ({
            ...panel,
            nextupHeight: panel.nextupHeight + bottom,
          }))}
          renderPanel={(panel, isEnabled) =>
            renderPanel(panel, {
              isEnabled,
              complete: () => {
                openPanel(panel.index + 1);
                setCompletedIndex(panel.index);
              },
            })
          }
          onChange={(_, index) => openPanel(index)}
          headerPressEnabled={({ key }) => isPanelEnabled(key)}
          accessibilityPanelNavigationLabel={(key) => panelTitles[key] ?? ''}
        />
      </View>
      <SecurityTradeReceiptContainer
        swipeApproveState={swipeApproveState}
        receiptDescription={receiptDescription}
      />
      <TradeSwipeApprove
        replacesButton
        show={displaySwipeApprove && canApprove}
        swipeApproveState={canApprove ? swipeApproveState : SwipeApproveState.UNDETERMINED}
        label={swipeLabel}
        buttonLabel={swipeLabel}
        onSwipeApprove={onSwipeApprove}
        onSwipeSuccessButtonPress={onSwipeSuccessButtonPress}
      />
    </>
  );
};

const styles = StyleSheet.create({ form: { flex: 1 } });
