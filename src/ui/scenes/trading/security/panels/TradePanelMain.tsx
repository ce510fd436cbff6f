import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { OrderDepthPriceList } from '~/ui/scenes/investment/shared/OrderDepthPriceList';
import { SecurityTradeMode } from '../../shared/SecurityTradeMode';
import type { TradedSecurity } from '../TradedSecurity';

type Props = TradedSecurity & { panel: PanelRecord; isin?: string };

/** What is traded, and at which prices others want to buy and sell it. */
export const TradePanelMain = ({ panel, securityDetails, isin, tradeMode }: Props) => {
  const { labels } = useLabelProvider<'headerBuy' | 'headerSell'>(SceneType.SECURITY_TRADE);
  const { labels: detailLabels } = useLabelProvider<'isin' | 'orderDepthHeader'>(
    SceneType.SECURITY_DETAILS,
  );
  const { investment } = colorScheme.commonColors;
  const { color } = investment.fg;
  return (
    <StackPanelStandard color={investment.bg.color} noBorderRadius>
      <View
        style={[styles.header, { height: panel.headerHeight, paddingTop: useSafeAreaInsets().top }]}
      >
        <TextBrand
          text={tradeMode === SecurityTradeMode.BUY ? labels.headerBuy : labels.headerSell}
          fontSizeName="rabbit"
          color={color}
        />
        <TextBrand
          text={securityDetails.securityName}
          fontSizeName="cat"
          color={color}
          numberOfLines={1}
          adjustsFontSizeToFit
        />
        {isin ? (
          <TextPlain text={`${detailLabels.isin}: ${isin}`} fontSize={13} color={color} />
        ) : null}
      </View>
      <TextPlain
        text={detailLabels.orderDepthHeader}
        fontSize={13}
        fontWeight="bold"
        uppercase
        color={color}
        style={styles.heading}
      />
      <View style={styles.orderDepth}>
        <OrderDepthPriceList securityDetails={securityDetails} monochromeColorPair={investment} />
      </View>
    </StackPanelStandard>
  );
};

const styles = StyleSheet.create({
  header: { alignItems: 'center', justifyContent: 'center', gap: 6, paddingHorizontal: 20 },
  orderDepth: { paddingHorizontal: 20 },
  heading: { textAlign: 'center', marginBottom: 10 },
});
