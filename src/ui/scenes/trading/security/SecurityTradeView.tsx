import { useState } from 'react';
import { useFormState } from 'react-final-form';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { TradeInformation } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelDrawer } from '~/ui/components/stack-panels/StackPanelDrawer';
import { SwipeApproveState } from '~/ui/components/swipe-approve/SwipeApproveState';
import { TradeSwipeApprove } from '~/ui/components/swipe-approve/TradeSwipeApprove';
import { SecurityTradeReceiptContainer } from '../receipt/SecurityTradeReceiptContainer';
import type { ExpiryDateTimeConfig } from './expiryDays';
import { TradePanelObj, tradePanelConfigurations } from './panels/TradePanel';
import { TradePanelCustodyAccount } from './panels/TradePanelCustodyAccount';
import { TradePanelMain } from './panels/TradePanelMain';
import { TradePanelMoreInfo } from './panels/TradePanelMoreInfo';
import type { TradedSecurity } from './TradedSecurity';
import { useTradeForm } from './useTradeForm';
import type { useTradeSubmission } from './useTradeSubmission';

type Submission = Omit<ReturnType<typeof useTradeSubmission>, 'submitOrder'>;

type Props = TradedSecurity &
  Submission & {
    tradeInformationList: readonly TradeInformation[];
    isin?: string;
    expiryDateTimeConfig: ExpiryDateTimeConfig;
    onSwipeApprove: () => unknown;
    onSwipeSuccessButtonPress: () => void;
  };

const LAST_INDEX = tradePanelConfigurations.length - 1;
const subscription = { hasValidationErrors: true };

/** The panels of an order, its approval by a swipe, and its receipt. */
export const SecurityTradeView = ({
  tradeInformationList,
  isin,
  expiryDateTimeConfig,
  onSwipeApprove,
  onSwipeSuccessButtonPress,
  swipeApproveState,
  receiptDescription,
  displaySwipeApprove,
  onChangeSwipeApproveDisplay,
  ...security
}: Props) => {
  const { labels } = useLabelProvider<'swipeApproveButton'>(SceneType.SECURITY_TRADE);
  const { bottom } = useSafeAreaInsets();
  const { hasValidationErrors = false } = useFormState({ subscription });
  const { custodyAccountCombinedKey } = useTradeForm().values;
  const [currentIndex, setCurrentIndex] = useState(0);
  const [completedIndex, setCompletedIndex] = useState(0);

  const openPanel = (index: number) => {
    // Behind the receipt, and while an order is on its way, the form stays as it was sent.
    if (
      swipeApproveState === SwipeApproveState.PENDING ||
      swipeApproveState === SwipeApproveState.SUCCESS
    ) {
      return;
    }
    setCurrentIndex(index);
    if (index !== LAST_INDEX) {
      onChangeSwipeApproveDisplay(false);
    }
  };

  const renderPanel = (panel: PanelRecord, isEnabled: boolean) => {
    switch (panel.key) {
      case TradePanelObj.TRADE_PANEL_MAIN:
        return <TradePanelMain {...security} panel={panel} isin={isin} />;
      case TradePanelObj.TRADE_PANEL_CUSTODY_ACCOUNT:
        return (
          <TradePanelCustodyAccount
            panel={panel}
            isEnabled={isEnabled}
            tradeInformationList={tradeInformationList}
            openPanel={openPanel}
            onComplete={() => setCompletedIndex(1)}
          />
        );
      default:
        return (
          <TradePanelMoreInfo
            {...security}
            panel={panel}
            isEnabled={isEnabled}
            tradeInformationList={tradeInformationList}
            expiryDateTimeConfig={expiryDateTimeConfig}
            onBuyButtonPress={() => onChangeSwipeApproveDisplay(true)}
            showBuyButton={!displaySwipeApprove}
          />
        );
    }
  };

  return (
    <>
      <StackPanelDrawer
        currentIndex={currentIndex}
        completedIndex={completedIndex}
        panelConfigurations={tradePanelConfigurations.map((configuration) => ({
          ...configuration,
          nextupHeight: configuration.nextupHeight + bottom,
        }))}
        renderPanel={renderPanel}
        onChange={(_, index) => openPanel(index)}
        headerPressEnabled={({ key }) =>
          key !== TradePanelObj.TRADE_PANEL_MORE_INFO || Boolean(custodyAccountCombinedKey)
        }
        accessibilityPanelNavigationLabel={() => ''}
      />
      <SecurityTradeReceiptContainer
        swipeApproveState={swipeApproveState}
        receiptDescription={receiptDescription}
      />
      <TradeSwipeApprove
        show={displaySwipeApprove && !hasValidationErrors}
        swipeApproveState={hasValidationErrors ? SwipeApproveState.UNDETERMINED : swipeApproveState}
        label={labels.swipeApproveButton}
        buttonLabel={labels.swipeApproveButton}
        onSwipeApprove={onSwipeApprove}
        onSwipeSuccessButtonPress={onSwipeSuccessButtonPress}
      />
    </>
  );
};
