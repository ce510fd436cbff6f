import { useFormState } from 'react-final-form';
import type { TradeInformation } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TradeDrawer, type TradePanelControls } from '../panels/TradeDrawer';
import type { TradeApproval } from '../panels/useTradeApproval';
import type { ExpiryDateTimeConfig } from './expiryDays';
import { TradePanelObj, tradePanelConfigurations } from './panels/TradePanel';
import { TradePanelCustodyAccount } from './panels/TradePanelCustodyAccount';
import { TradePanelMain } from './panels/TradePanelMain';
import { TradePanelMoreInfo } from './panels/TradePanelMoreInfo';
import type { TradedSecurity } from './TradedSecurity';
import { useFollowMarket } from './useFollowMarket';
import { useTradeForm } from './useTradeForm';

type Props = TradedSecurity & {
  approval: TradeApproval;
  tradeInformationList: readonly TradeInformation[];
  isin?: string;
  expiryDateTimeConfig: ExpiryDateTimeConfig;
  onSwipeApprove: () => unknown;
  onSwipeSuccessButtonPress: () => void;
};

const subscription = { hasValidationErrors: true };

export const SecurityTradeView = ({
  approval,
  tradeInformationList,
  isin,
  expiryDateTimeConfig,
  onSwipeApprove,
  onSwipeSuccessButtonPress,
  ...tradedSecurity
}: Props) => {
  const { labels } = useLabelProvider<'panelTitleCustody' | 'submitPanel' | 'swipeApproveButton'>(
    SceneType.SECURITY_TRADE,
  );
  const { hasValidationErrors = false } = useFormState({ subscription });
  const { custodyAccountCombinedKey } = useTradeForm().values;
  const account = tradeInformationList.find(
    (entry) => entry.custodyAccountCombinedKey === custodyAccountCombinedKey,
  );
  const security: TradedSecurity = {
    ...tradedSecurity,
    custodyCurrency: account?.availableBalance?.currencyCode,
  };
  useFollowMarket(security, approval.displaySwipeApprove);

  const renderPanel = (panel: PanelRecord, { isEnabled, complete }: TradePanelControls) => {
    switch (panel.key) {
      case TradePanelObj.TRADE_PANEL_MAIN:
        return <TradePanelMain {...security} panel={panel} isin={isin} />;
      case TradePanelObj.TRADE_PANEL_CUSTODY_ACCOUNT:
        return (
          <TradePanelCustodyAccount
            panel={panel}
            isEnabled={isEnabled}
            tradeInformationList={tradeInformationList}
            chosen={account}
            onComplete={complete}
          />
        );
      default:
        return (
          <TradePanelMoreInfo
            {...security}
            panel={panel}
            isEnabled={isEnabled}
            availableQuantity={account?.quantity?.decimalValue ?? 0}
            expiryDateTimeConfig={expiryDateTimeConfig}
            isToBeApproved={approval.displaySwipeApprove}
            onApprovalChange={approval.onChangeSwipeApproveDisplay}
          />
        );
    }
  };

  return (
    <TradeDrawer
      {...approval}
      panels={tradePanelConfigurations}
      panelTitles={{
        [TradePanelObj.TRADE_PANEL_MAIN]: security.securityDetails.securityName,
        [TradePanelObj.TRADE_PANEL_CUSTODY_ACCOUNT]: labels.panelTitleCustody,
        [TradePanelObj.TRADE_PANEL_MORE_INFO]: labels.submitPanel,
      }}
      renderPanel={renderPanel}
      isPanelEnabled={(key) =>
        key !== TradePanelObj.TRADE_PANEL_MORE_INFO || Boolean(custodyAccountCombinedKey)
      }
      isValid={!hasValidationErrors}
      swipeLabel={labels.swipeApproveButton}
      onSwipeApprove={onSwipeApprove}
      onSwipeSuccessButtonPress={onSwipeSuccessButtonPress}
    />
  );
};
