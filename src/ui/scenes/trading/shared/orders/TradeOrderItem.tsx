import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Country } from '~/api/types/Country';
import { type TradeOrder, TradeOrderStatus, TradeOrderType } from '~/api/types/custody';
import { SceneType } from '~/content/dataContext/SceneType';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { getLabelMapping, type LabelMapping } from '~/content/labels/getLabelMapping';
import { compileSecurityOrderQuantity } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { styling } from '~/ui/components/layout/styling';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { formatQuantity } from '~/ui/scenes/investment/shared/formatQuantity';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

type TextId =
  | 'securityQuantity'
  | 'securityOrderExpirationDate'
  | 'securityOrderExpired'
  | 'securityItemQuantity'
  | 'securityItemAmount'
  | 'securityOrderDate'
  | 'contextMenuTitle';

type Labels = Readonly<Record<TextId, string>> & {
  readonly securityTransactionTypes?: readonly LabelMapping[];
};

/** Two texts at the ends of one line. */
type Line = readonly [left: string, right: string];

const isSale = ({ tradeType }: TradeOrder) =>
  tradeType === TradeOrderType.SELL || tradeType === TradeOrderType.EXCHANGE_SELL;

/**
 * Swedish banks tell when an order was given, all others until when it stands. Of an order for an amount,
 * nobody knows yet how many pieces it will be.
 */
const useOrderLines = (order: TradeOrder): readonly Line[] => {
  const { labels } = useLabelProvider<Labels>(SceneType.CUSTODY);
  const intl = useIntl();
  const { country, formatNumber, formatLongDate } = intl;
  const { securityName, quantity, tradeAmount, status } = order;
  const tradeType = getLabelMapping(labels.securityTransactionTypes, order.tradeType);
  const amount = formatMoney(intl, tradeAmount);
  const hasQuantity = Boolean(quantity?.decimalValue);
  if (country === Country.SE) {
    const number = formatNumber({
      value: quantity?.decimalValue ?? 0,
      formatOptions: { minimumFractionDigits: quantity?.noOfDecimals ?? 0 },
    });
    return [
      [securityName, tradeType],
      hasQuantity && isSale(order)
        ? [labels.securityItemQuantity, number]
        : [labels.securityItemAmount, amount],
      [labels.securityOrderDate, formatLongDate(order.orderDate)],
    ];
  }
  return [
    [
      hasQuantity
        ? compileSecurityOrderQuantity(labels.securityQuantity, {
            quantity: formatQuantity(quantity),
          })
        : '',
      tradeType,
    ],
    [securityName, amount],
    [
      status === TradeOrderStatus.ACTIVE
        ? labels.securityOrderExpirationDate
        : labels.securityOrderExpired,
      formatLongDate(order.expirationDate),
    ],
  ];
};

type Props = {
  tradeOrder: TradeOrder;
  onContextMenuPress: () => unknown;
  onOrderPress: (tradeOrder: TradeOrder) => void;
};

/** An order that waits for its price, or did. */
export const TradeOrderItem = ({ tradeOrder, onContextMenuPress, onOrderPress }: Props) => {
  const { labels } = useLabelProvider<Labels>(SceneType.CUSTODY);
  const lines = useOrderLines(tradeOrder);
  const { country } = useIntl();
  const isActive = tradeOrder.status === TradeOrderStatus.ACTIVE;
  const { staticColors, mutedColors } = colorScheme;
  return (
    <View
      style={[
        styles.row,
        { backgroundColor: isActive ? staticColors.white.color : mutedColors.mute1.bg.color },
      ]}
    >
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        onPress={() => onOrderPress(tradeOrder)}
        style={[styles.order, !isActive && country !== Country.SE && styles.dimmed]}
      >
        <SitecoreSecurityLogo
          isin={tradeOrder.isin}
          securityType={tradeOrder.securityType}
          size="small"
        />
        <View style={styles.lines}>
          {lines.map(([left, right], index) => (
            <View key={left} style={styles.line}>
              <TextPlain
                text={left}
                fontSize={13}
                fontWeight={left === tradeOrder.securityName ? 'bold' : 'normal'}
                numberOfLines={1}
                style={styles.left}
              />
              <TextPlain
                text={right}
                fontSize={13}
                fontWeight={index === 1 ? 'bold' : 'normal'}
                numberOfLines={1}
                style={styles.right}
              />
            </View>
          ))}
        </View>
      </TouchableOpacity>
      <IconN80Button
        name="threeDotsVertical"
        hitSlop={10}
        accessibilityLabel={[labels.contextMenuTitle, tradeOrder.securityName]
          .filter(Boolean)
          .join(', ')}
        onPress={onContextMenuPress}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 12,
    paddingLeft: styling.listItem.paddingHorizontal,
    paddingRight: 10,
  },
  order: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  dimmed: { opacity: 0.8 },
  lines: { flex: 1, gap: 3, marginHorizontal: 10 },
  line: { flexDirection: 'row', justifyContent: 'space-between' },
  left: { flexShrink: 1, marginRight: 10 },
  // An amount keeps its digits, whatever the name is.
  right: { flexShrink: 0 },
});
