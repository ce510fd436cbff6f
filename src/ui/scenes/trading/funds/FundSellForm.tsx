import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TradeInformationPermission } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { TradeDrawer, type TradePanelControls } from '../panels/TradeDrawer';
import { FundTradeMode, type TradedFund } from '../shared/FundTradeMode';
import {
  canTradeAllSecuritiesFromCustody,
  createSellPayload,
  type FundTradeValues,
  getCommonCustodies,
  getFullAmounts,
  getHeldValue,
  getHolding,
  type SecurityTradeInfo,
} from './fundTradeRules';
import { FundCustodyPanel } from './panels/FundCustodyPanel';
import { FundMainPanel } from './panels/FundMainPanel';
import { FundSellQuantityPanel } from './panels/FundSellQuantityPanel';
import { FundPanelKey, getFundSellPanels } from './panels/fundPanelConfigurations';
import { FUND_TRADE_ERROR_CONFIG, useFundTradeApproval } from './useFundTradeApproval';

type Props = {
  securities: readonly TradedFund[];
  securityTradeInfo: SecurityTradeInfo;
  /** Where the sale began. */
  custodyAccountCombinedKey?: string;
  onSuccessCallback?: () => void;
};

/** Leaves a sale from a custody account that can't sell all of its funds, or for which there is none. */
const useSellableFunds = ({ securities, securityTradeInfo, custodyAccountCombinedKey }: Props) => {
  const { labels } = useLabelProvider<
    'blockTradeAlertTitle' | 'blockTradeAlertMessage' | 'blockTradeAlertButtonLabel'
  >(SceneType.FUND_TRADE);
  const { navigateCloseOverlay } = useAppNavigation();
  const [isBlocked] = useState(() =>
    custodyAccountCombinedKey === undefined
      ? getCommonCustodies(securityTradeInfo).length === 0
      : !(
          Object.keys(securityTradeInfo).length === securities.length &&
          canTradeAllSecuritiesFromCustody(
            custodyAccountCombinedKey,
            securityTradeInfo,
            TradeInformationPermission.SELL,
          )
        ),
  );
  const { blockTradeAlertTitle, blockTradeAlertMessage, blockTradeAlertButtonLabel } = labels;
  useEffect(() => {
    if (isBlocked) {
      Dialog.showModal({
        icon: 'warning',
        title: blockTradeAlertTitle,
        message: blockTradeAlertMessage,
        buttons: [{ id: 'RESOLVE', title: blockTradeAlertButtonLabel, type: 'action' }],
      }).then(navigateCloseOverlay);
    }
  }, [
    isBlocked,
    blockTradeAlertTitle,
    blockTradeAlertMessage,
    blockTradeAlertButtonLabel,
    navigateCloseOverlay,
  ]);
};

/** Sells funds from one custody account. */
export const FundSellForm = (props: Props) => {
  const { securities, securityTradeInfo, onSuccessCallback } = props;
  const { labels } = useLabelProvider<
    'panelCustodyTitle' | 'panelCustodyHeaderRowQuantity' | 'swipeApproveButton'
  >(SceneType.FUND_TRADE);
  const { top } = useSafeAreaInsets();
  const { navigateCloseOverlay } = useAppNavigation();
  const dispatchError = useDispatchError();
  const { submitOrder, ...approval } = useFundTradeApproval(securities.length, onSuccessCallback);
  const [values, setValues] = useState<FundTradeValues>({
    custodyAccountCombinedKey: props.custodyAccountCombinedKey,
    amounts: {},
  });
  useSellableFunds(props);
  const custodies = getCommonCustodies(securityTradeInfo);
  const custody = custodies.find(
    (entry) => entry.custodyAccountCombinedKey === values.custodyAccountCombinedKey,
  );
  const getFundHolding = (fund: TradedFund) =>
    getHolding(securityTradeInfo, fund, values.custodyAccountCombinedKey);

  const submit = () => {
    try {
      return submitOrder(createSellPayload(values, securities, securityTradeInfo));
    } catch (error) {
      return dispatchError(error, FUND_TRADE_ERROR_CONFIG);
    }
  };

  const renderPanel = (panel: PanelRecord, { isEnabled, complete }: TradePanelControls) => {
    const panelProps = { panel, isEnabled };
    switch (panel.key) {
      case FundPanelKey.MAIN:
        return (
          <FundMainPanel panel={panel} fundTradeMode={FundTradeMode.SELL} securities={securities} />
        );
      case FundPanelKey.CUSTODY:
        return (
          <FundCustodyPanel
            {...panelProps}
            custodyInfos={custodies}
            chosen={custody}
            lockSelectedCustody={
              securities.length > 1 && props.custodyAccountCombinedKey !== undefined
            }
            onChoose={(custodyAccountCombinedKey) => {
              setValues((current) => ({ ...current, custodyAccountCombinedKey }));
              complete();
            }}
          />
        );
      default:
        return (
          <FundSellQuantityPanel
            {...panelProps}
            securities={securities}
            values={values}
            getFundHolding={getFundHolding}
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
      panels={getFundSellPanels(top)}
      panelTitles={{
        [FundPanelKey.MAIN]: securities.map(({ securityName }) => securityName).join(', '),
        [FundPanelKey.CUSTODY]: labels.panelCustodyTitle,
        [FundPanelKey.QUANTITY]: labels.panelCustodyHeaderRowQuantity,
      }}
      renderPanel={renderPanel}
      initialCompletedIndex={props.custodyAccountCombinedKey ? 1 : 0}
      isPanelEnabled={(key) => key !== FundPanelKey.QUANTITY || custody !== undefined}
      onPanelOpen={(key) => {
        if (key === FundPanelKey.QUANTITY) {
          setValues((current) => ({
            ...current,
            amounts: getFullAmounts(
              securities,
              securityTradeInfo,
              current.custodyAccountCombinedKey,
            ),
          }));
        }
      }}
      isValid={securities.every(
        (fund) =>
          (values.amounts[fund.securityCombinedKey] ?? 0) <= getHeldValue(getFundHolding(fund)),
      )}
      swipeLabel={labels.swipeApproveButton}
      onSwipeApprove={submit}
      onSwipeSuccessButtonPress={navigateCloseOverlay}
    />
  );
};
