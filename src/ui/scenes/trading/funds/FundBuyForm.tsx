import { useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TradeDrawer, type TradePanelControls } from '../panels/TradeDrawer';
import { FundTradeMode, type TradedFund } from '../shared/FundTradeMode';
import {
  createBuyPayload,
  type FundTradeValues,
  getCommonCustodies,
  type SecurityTradeInfo,
} from './fundTradeRules';
import { FundBuyAmountPanel } from './panels/FundBuyAmountPanel';
import { FundCustodyPanel } from './panels/FundCustodyPanel';
import { FundDebitPanel } from './panels/FundDebitPanel';
import { FundMainPanel } from './panels/FundMainPanel';
import { FundPanelKey, getFundBuyPanels } from './panels/fundPanelConfigurations';
import { useFundTradeApproval } from './useFundTradeApproval';

type Props = {
  securities: readonly TradedFund[];
  securityTradeInfo: SecurityTradeInfo;
  onSuccessCallback?: () => void;
};

/** Buys funds into one custody account, each for an amount of its own. */
export const FundBuyForm = ({ securities, securityTradeInfo, onSuccessCallback }: Props) => {
  const { labels } = useLabelProvider<
    'panelCustodyTitle' | 'panelDebitAccountTitle' | 'panelAmountTitle' | 'swipeApproveButton'
  >(SceneType.FUND_TRADE);
  const { top } = useSafeAreaInsets();
  const { navigateCloseOverlay } = useAppNavigation();
  const { submitOrder, ...approval } = useFundTradeApproval(securities.length, onSuccessCallback);
  const [values, setValues] = useState<FundTradeValues>({ amounts: {} });
  const { custodyAccountCombinedKey, transferFromBankAccount } = values;
  const custodies = getCommonCustodies(securityTradeInfo);
  const custody = custodies.find(
    (entry) => entry.custodyAccountCombinedKey === custodyAccountCombinedKey,
  );
  const change = (changes: Partial<FundTradeValues>) =>
    setValues((current) => ({ ...current, ...changes }));

  const renderPanel = (panel: PanelRecord, { isEnabled, complete }: TradePanelControls) => {
    const panelProps = { panel, isEnabled };
    switch (panel.key) {
      case FundPanelKey.MAIN:
        return (
          <FundMainPanel panel={panel} fundTradeMode={FundTradeMode.BUY} securities={securities} />
        );
      case FundPanelKey.CUSTODY:
        return (
          <FundCustodyPanel
            {...panelProps}
            custodyInfos={custodies}
            chosen={custody}
            onChoose={(key) => {
              // What pays belongs to the custody account's owner.
              change({
                custodyAccountCombinedKey: key,
                transferFromBankAccount: undefined,
                accountCombinedKey: undefined,
              });
              complete();
            }}
          />
        );
      case FundPanelKey.DEBIT_ACCOUNT:
        return (
          <FundDebitPanel
            {...panelProps}
            values={values}
            custody={custody}
            onChoose={(choice) => {
              change(choice);
              complete();
            }}
          />
        );
      default:
        return (
          <FundBuyAmountPanel
            {...panelProps}
            securities={securities}
            values={values}
            custody={custody}
            onChangeAmount={(key, amount) =>
              setValues((current) => ({
                ...current,
                amounts: { ...current.amounts, [key]: amount },
              }))
            }
            isLocked={approval.displaySwipeApprove}
            onComplete={() => approval.onChangeSwipeApproveDisplay(true)}
          />
        );
    }
  };

  return (
    <TradeDrawer
      {...approval}
      panels={getFundBuyPanels(top)}
      panelTitles={{
        [FundPanelKey.MAIN]: securities.map(({ securityName }) => securityName).join(', '),
        [FundPanelKey.CUSTODY]: labels.panelCustodyTitle,
        [FundPanelKey.DEBIT_ACCOUNT]: labels.panelDebitAccountTitle,
        [FundPanelKey.AMOUNT]: labels.panelAmountTitle,
      }}
      renderPanel={renderPanel}
      // A single fund needs no list of its own.
      initialIndex={securities.length > 1 ? 0 : 1}
      isPanelEnabled={(key) =>
        (key !== FundPanelKey.DEBIT_ACCOUNT || custody !== undefined) &&
        (key !== FundPanelKey.AMOUNT || transferFromBankAccount !== undefined)
      }
      isValid
      swipeLabel={labels.swipeApproveButton}
      onSwipeApprove={() => submitOrder(createBuyPayload(values, securities))}
      onSwipeSuccessButtonPress={navigateCloseOverlay}
    />
  );
};
