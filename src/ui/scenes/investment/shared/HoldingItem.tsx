import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AmountWithCurrency, DecimalDescription } from '~/api/types/money';
import { useIntl } from '~/content/formatting/useIntl';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { AmountWithCode } from './AmountWithCode';
import { formatQuantity } from './formatQuantity';
import { Label } from './Label';
import { TextPercentageDeltaPlain } from './TextPercentageDeltaPlain';

export type HoldingLabels = {
  quantityLabel: string;
  priceLabel: string;
  deltaLabel: string;
  marketValueLabel: string;
};

type ColumnProps = { label: string; isLast?: boolean; children: ReactNode };

const Column = ({ label, isLast = false, children }: ColumnProps) => (
  <View style={[styles.column, isLast && styles.lastColumn]}>
    <Label text={label} />
    {children}
  </View>
);

const FONT_SIZE = 13;
/** So many characters of that size fit beside each other on the narrowest phones. */
const LINE_LENGTH = 34;

/** With large figures all of a line get smaller, so that none loses its end. */
const getFontSize = (figures: readonly string[]) =>
  Math.min(FONT_SIZE, (FONT_SIZE * LINE_LENGTH) / figures.join('').length);

type Props = HoldingLabels & {
  logo: ReactNode;
  name: string;
  quantity: DecimalDescription;
  price?: AmountWithCurrency;
  /** Of today. */
  change?: DecimalDescription;
  marketValue?: AmountWithCurrency;
  disabled?: boolean;
  onPress: () => void;
};

/** How much of a security is held, and what it is worth. */
export const HoldingItem = ({
  logo,
  name,
  quantity,
  price,
  change,
  marketValue,
  quantityLabel,
  priceLabel,
  deltaLabel,
  marketValueLabel,
  disabled,
  onPress,
}: Props) => {
  const { formatCurrency, formatPercentage } = useIntl();
  const fontSize = getFontSize([
    formatQuantity(quantity),
    formatCurrency(price?.amount, price?.currencyCode),
    change ? formatPercentage(change) : '',
    formatCurrency(marketValue?.amount, marketValue?.currencyCode),
  ]);
  return (
    <ListBoxTouch boxHeight={110} disabled={disabled} onPress={onPress}>
      <View style={styles.box}>
        <View style={styles.line}>
          {logo}
          <TextPlain
            text={name}
            fontSize={14}
            fontWeight="black"
            numberOfLines={2}
            style={styles.name}
          />
        </View>
        <View style={styles.columns}>
          <Column label={quantityLabel}>
            <TextPlain
              text={formatQuantity(quantity)}
              fontSize={fontSize}
              fontWeight="black"
              numberOfLines={1}
            />
          </Column>
          <Column label={priceLabel}>
            <AmountWithCode {...price} fontSize={fontSize} />
          </Column>
          <Column label={deltaLabel}>
            {change && (
              <TextPercentageDeltaPlain
                decimalDescription={change}
                fontSize={fontSize}
                fontWeight="bold"
              />
            )}
          </Column>
          <Column label={marketValueLabel} isLast>
            <AmountWithCode {...marketValue} fontSize={fontSize} />
          </Column>
        </View>
      </View>
    </ListBoxTouch>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, paddingHorizontal: 15, paddingVertical: 10, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginLeft: 10 },
  columns: { flexDirection: 'row', justifyContent: 'space-between' },
  column: { flexShrink: 1, paddingRight: 6 },
  lastColumn: { alignItems: 'flex-end', paddingRight: 0 },
});
