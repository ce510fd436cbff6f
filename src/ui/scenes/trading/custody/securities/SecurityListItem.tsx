import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { CustodySecurity } from '~/api/types/custody';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { Label } from '~/ui/scenes/investment/shared/Label';
import { TextPercentageDeltaPlain } from '~/ui/scenes/investment/shared/TextPercentageDeltaPlain';
import { AmountWithCode } from '~/ui/scenes/trading/shared/AmountWithCode';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

const figure = { fontSize: 13, fontWeight: 'black', numberOfLines: 1 } as const;

type ColumnProps = { label: string; isLast?: boolean; children: ReactNode };

const Column = ({ label, isLast = false, children }: ColumnProps) => (
  <View style={[styles.column, isLast && styles.lastColumn]}>
    <Label text={label} />
    {children}
  </View>
);

type Props = {
  security: CustodySecurity;
  quantityLabel: string;
  priceLabel: string;
  deltaLabel: string;
  marketValueLabel: string;
  disabled?: boolean;
  onPress: (security: CustodySecurity) => void;
};

/** A security that a custody account holds. */
export const SecurityListItem = ({
  security,
  quantityLabel,
  priceLabel,
  deltaLabel,
  marketValueLabel,
  disabled,
  onPress,
}: Props) => {
  const { isin, securityType, securityName, quantity, price, changeToday, marketValue } = security;
  return (
    <ListBoxTouch boxHeight={110} disabled={disabled} onPress={() => onPress(security)}>
      <View style={styles.box}>
        <View style={styles.line}>
          <SitecoreSecurityLogo isin={isin} securityType={securityType} size="small" />
          <TextPlain
            text={securityName}
            fontSize={14}
            fontWeight="black"
            numberOfLines={2}
            style={styles.name}
          />
        </View>
        <View style={styles.columns}>
          <Column label={quantityLabel}>
            <TextPlain {...figure} text={String(quantity.decimalValue)} />
          </Column>
          <Column label={priceLabel}>
            <AmountWithCode {...price} />
          </Column>
          <Column label={deltaLabel}>
            {changeToday && (
              <TextPercentageDeltaPlain
                decimalDescription={changeToday.percentage}
                fontSize={13}
                fontWeight="bold"
              />
            )}
          </Column>
          <Column label={marketValueLabel} isLast>
            <AmountWithCode {...marketValue} />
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
