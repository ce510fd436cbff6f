import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { TradedFund } from '../../shared/FundTradeMode';
import { type FundAmount, sumByCurrency } from '../fundTradeRules';

type Props = { fund: TradedFund; note?: string; children: ReactNode };

/** One fund of a trade, over what is entered for it. */
export const FundLine = ({ fund, note, children }: Props) => {
  const { labels } = useLabelProvider<'price'>(SceneType.FUND_TRADE);
  const intl = useIntl();
  const { color } = colorScheme.commonColors.investment.fg;
  return (
    <View style={styles.line}>
      <View style={styles.texts}>
        <View style={styles.name}>
          <TextPlain text={fund.securityName} fontSize={14} fontWeight="bold" color={color} />
          {note ? <TextPlain text={note} fontSize={13} color={color} /> : null}
        </View>
        <View style={styles.price}>
          <TextPlain text={labels.price} fontSize={13} color={color} />
          <TextPlain text={formatMoney(intl, fund.price)} fontSize={13} color={color} />
        </View>
      </View>
      <View style={styles.boxes}>{children}</View>
    </View>
  );
};

type TotalProps = { label: string; amounts: readonly FundAmount[] };

/** Of each currency that funds are traded in. */
export const FundTotal = ({ label, amounts }: TotalProps) => {
  const intl = useIntl();
  const { color, shade2 } = colorScheme.commonColors.investment.fg;
  return (
    <View style={[styles.total, { borderColor: shade2 }]}>
      <TextPlain text={label} fontSize={13} color={color} />
      <View style={styles.sums}>
        {sumByCurrency(amounts).map((total) => (
          <TextPlain
            key={total.currencyCode}
            text={formatMoney(intl, total)}
            fontWeight="black"
            color={color}
          />
        ))}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  line: { marginHorizontal: 20, marginBottom: 24 },
  texts: { flexDirection: 'row', marginBottom: 8 },
  name: { flex: 1, marginRight: 10 },
  price: { alignItems: 'flex-end' },
  boxes: { flexDirection: 'row', gap: 10 },
  sums: { alignItems: 'flex-end' },
  total: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: 20,
    marginBottom: 20,
    padding: 15,
    borderWidth: 1,
    borderRadius: 10,
  },
});
