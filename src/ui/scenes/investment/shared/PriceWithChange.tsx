import { StyleSheet, View } from 'react-native';
import type { AmountWithCurrency } from '~/api/types/money';
import type { ChangeToday } from '~/api/types/securities';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { TextPercentageDeltaPlain } from './TextPercentageDeltaPlain';

/** Stands where the bank has no price: nothing must be taken for zero. */
export const NO_PRICE = '–';

type Props = { price?: AmountWithCurrency; change?: ChangeToday };

/** The last price, above how much it has changed today. */
export const PriceWithChange = ({ price, change }: Props) => {
  const intl = useIntl();
  return (
    <View style={styles.column}>
      <TextPlain
        text={price ? formatMoney(intl, price) : NO_PRICE}
        fontSize={13}
        fontWeight="bold"
        numberOfLines={1}
        lineItem
      />
      {change && <TextPercentageDeltaPlain decimalDescription={change.percentage} />}
    </View>
  );
};

const styles = StyleSheet.create({ column: { alignItems: 'flex-end' } });
