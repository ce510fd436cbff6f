import { StyleSheet, View } from 'react-native';
import type { CustodySecurity } from '~/api/types/custody';
import { compileCount } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { ButtonPlain } from '~/ui/components/buttons/ButtonPlain';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { FundTradeMode } from '~/ui/scenes/trading/shared/FundTradeMode';
import { SceneFooterDrawer } from '~/ui/views/scene-footer-drawer/SceneFooterDrawer';

type Label =
  | 'selectFooterFundsSelected'
  | 'selectFooterFundsTotal'
  | 'selectFooterBuyButton'
  | 'selectFooterSellButton';

type Props = {
  active: boolean;
  totalSelected: number;
  selectedFunds: readonly string[];
  custodyAccountCombinedKey: string;
  custodySecurities?: readonly CustodySecurity[];
  onTradeSuccessful: () => void;
};

/** Trades the ticked funds together. */
export const CustodyBuySellFooter = ({
  active,
  totalSelected,
  selectedFunds,
  custodyAccountCombinedKey,
  custodySecurities = [],
  onTradeSuccessful,
}: Props) => {
  const { labels } = useLabelProvider<Label>();
  const { navigateOverlayRequest } = useAppNavigation();

  const trade = (fundTradeMode: FundTradeMode, selectedCustody?: string) => {
    const securities = custodySecurities.filter(({ securityCombinedKey }) =>
      selectedFunds.includes(securityCombinedKey),
    );
    if (securities.length === 0) {
      // Ticked funds can have been sold elsewhere: their rows are gone, and can't be unticked.
      onTradeSuccessful();
      return;
    }
    navigateOverlayRequest(
      SceneProcedures.fundTradeScene({
        fundTradeMode,
        securities,
        ...(selectedCustody && { selectedCustody }),
        onSuccessCallback: onTradeSuccessful,
      }),
    );
  };

  return (
    <SceneFooterDrawer active={active} height={100}>
      <View style={styles.summary}>
        <TextPlain text={labels.selectFooterFundsSelected} fontSize={13} />
        <TextPlain
          text={compileCount(labels.selectFooterFundsTotal, { count: String(totalSelected) })}
          fontWeight="black"
        />
      </View>
      <View style={styles.buttons}>
        <ButtonPlain
          title={labels.selectFooterBuyButton}
          type="light"
          style={styles.button}
          onPress={() => trade(FundTradeMode.BUY)}
        />
        <ButtonPlain
          title={labels.selectFooterSellButton}
          type="action"
          style={styles.button}
          onPress={() => trade(FundTradeMode.SELL, custodyAccountCombinedKey)}
        />
      </View>
    </SceneFooterDrawer>
  );
};

const styles = StyleSheet.create({
  summary: {
    flexDirection: 'row',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    paddingTop: 14,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  buttons: {
    flexDirection: 'row',
    gap: 10,
    paddingTop: 10,
    paddingHorizontal: styling.listItem.paddingHorizontal,
  },
  button: { flex: 1 },
});
