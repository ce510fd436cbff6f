import { StyleSheet, View } from 'react-native';
import type { TradeInformation } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { PanelBodyContainer } from '~/ui/components/stack-panels/PanelBodyContainer';
import { PositionState } from '~/ui/components/stack-panels/PanelConfiguration';
import { usePanelSummary } from '~/ui/components/stack-panels/PanelSummaryContext';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { useCustodyInformationFormatter } from '../../panels/custodyInformation';
import { HeaderDescriptionRow } from '../../panels/HeaderDescriptionRow';
import { HeaderTradePanel } from '../../panels/HeaderTradePanel';
import { changeCustodyAccount } from '../tradeRules';
import { useTradeForm } from '../useTradeForm';
import { CustodyAccountItem } from './CustodyAccountItem';
import type { TradePanelProps } from './TradePanel';

type Props = TradePanelProps & {
  tradeInformationList: readonly TradeInformation[];
  chosen?: TradeInformation;
  onComplete: () => void;
};

type Label =
  | 'submitPanel'
  | 'custodyAccount'
  | 'disposable'
  | 'quantity'
  | 'quantityPerItem'
  | 'panelTitleCustody';

const useLabels = () => useLabelProvider<Label>(SceneType.SECURITY_TRADE).labels;

const ChosenAccount = ({ account }: { account: TradeInformation }) => {
  const labels = useLabels();
  const information = useCustodyInformationFormatter(account);
  const rows = [
    {
      label: labels.custodyAccount,
      value: [account.accountName, account.accountNumber].filter(Boolean).join(' - '),
    },
    { label: labels.disposable, value: information?.availableBalanceFormatted },
    {
      label: labels.quantity,
      value: `${information?.quantityFormatted} ${labels.quantityPerItem}`,
    },
  ];
  usePanelSummary(rows);
  return rows.map((row) => <HeaderDescriptionRow key={row.label} {...row} />);
};

/** Where the security is bought into, or sold from. */
export const TradePanelCustodyAccount = ({
  panel,
  isEnabled,
  tradeInformationList,
  chosen,
  onComplete,
}: Props) => {
  const labels = useLabels();
  const { values, changeValues } = useTradeForm();
  const { bg, fg } = colorScheme.commonColors.investment;
  const chooseAccount = (account: TradeInformation) => {
    changeValues(changeCustodyAccount(values, account, chosen));
    onComplete();
  };
  const { positionState, headerHeight } = panel;
  return (
    <StackPanelStandard color={bg.variation1}>
      {/* Beneath the accounts: they lie where it comes once one is chosen. */}
      <HeaderTradePanel
        enabled={isEnabled}
        text={labels.submitPanel}
        isNext={positionState === PositionState.NEXTUP || positionState === PositionState.INACTIVE}
      >
        <TransitionFade show={Boolean(chosen)} style={[styles.summary, { height: headerHeight }]}>
          {chosen && <ChosenAccount account={chosen} />}
        </TransitionFade>
      </HeaderTradePanel>
      <PanelBodyContainer panel={panel} showHeader={Boolean(chosen)} headerTranslateY={90}>
        <View style={[styles.body, { paddingTop: headerHeight - 90 }]}>
          <TextPlain
            text={labels.panelTitleCustody}
            fontSize={13}
            fontWeight="bold"
            uppercase
            color={fg.color}
            style={styles.title}
          />
          {tradeInformationList.map((tradeInformation) => (
            <CustodyAccountItem
              key={tradeInformation.custodyAccountCombinedKey}
              tradeInformation={tradeInformation}
              active={tradeInformation === chosen}
              onPress={chooseAccount}
              labelQuantityPerItem={labels.quantityPerItem}
              labelQuantity={labels.quantity}
              labelDisposable={labels.disposable}
            />
          ))}
        </View>
      </PanelBodyContainer>
    </StackPanelStandard>
  );
};

const styles = StyleSheet.create({
  // The body gives way to the summary by as much.
  body: { paddingBottom: 110 },
  title: { textAlign: 'center', marginBottom: 15 },
  summary: { justifyContent: 'center', gap: 6, paddingHorizontal: 20 },
});
