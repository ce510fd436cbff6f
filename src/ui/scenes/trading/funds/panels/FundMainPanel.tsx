import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { compileNumberOfFundsLabel } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { Ruler } from '~/ui/components/scene/Ruler';
import type { PanelRecord } from '~/ui/components/stack-panels/PanelConfiguration';
import { StackPanelStandard } from '~/ui/components/stack-panels/StackPanelStandard';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { NEXTUP_HEADER_HEIGHT } from '../../panels/HeaderTradePanel';
import type { TradedFund } from '../../shared/FundTradeMode';
import { FundTradeMode } from '../../shared/FundTradeMode';

type Props = {
  panel: PanelRecord;
  fundTradeMode: FundTradeMode;
  securities: readonly TradedFund[];
};

/** Which funds are traded. */
export const FundMainPanel = ({ panel, fundTradeMode, securities }: Props) => {
  const { labels } = useLabelProvider<'headerBuy' | 'headerSell' | 'numberOfFunds' | 'price'>(
    SceneType.FUND_TRADE,
  );
  const intl = useIntl();
  const { bg, fg } = colorScheme.commonColors.investment;
  const { top } = useSafeAreaInsets();
  return (
    <StackPanelStandard color={bg.color} noBorderRadius>
      <View style={[styles.heading, { height: panel.headerHeight, paddingTop: top }]}>
        <TextBrand
          text={fundTradeMode === FundTradeMode.SELL ? labels.headerSell : labels.headerBuy}
          fontSizeName="rabbit"
          color={fg.color}
        />
        <TextPlain
          text={
            securities.length > 1
              ? compileNumberOfFundsLabel(labels.numberOfFunds, {
                  numberOfFunds: String(securities.length),
                })
              : securities[0]?.securityName
          }
          fontSize={13}
          color={fg.color}
          numberOfLines={1}
        />
      </View>
      <View style={styles.funds}>
        {securities.map((fund, index) => (
          <View key={fund.securityCombinedKey}>
            {index > 0 && <Ruler color={fg.shade2} />}
            <View style={styles.fund}>
              <TextPlain
                text={fund.securityName}
                fontSize={14}
                fontWeight="bold"
                color={fg.color}
                style={styles.name}
              />
              <View style={styles.price}>
                <TextPlain text={labels.price} fontSize={13} color={fg.color} />
                <TextPlain text={formatMoney(intl, fund.price)} fontSize={13} color={fg.color} />
              </View>
            </View>
          </View>
        ))}
      </View>
    </StackPanelStandard>
  );
};

const styles = StyleSheet.create({
  heading: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 50 },
  funds: { paddingHorizontal: 20, paddingBottom: 4 * NEXTUP_HEADER_HEIGHT },
  fund: { flexDirection: 'row', alignItems: 'center', paddingVertical: 14 },
  name: { flex: 1, marginRight: 10 },
  price: { alignItems: 'flex-end' },
});
