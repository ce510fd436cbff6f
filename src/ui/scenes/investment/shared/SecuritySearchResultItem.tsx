import { StyleSheet, View } from 'react-native';
import type { SecuritySearchResult } from '~/api/types/securities';
import { useIntl } from '~/content/formatting/useIntl';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';
import { DeltaTermValue } from './DeltaTermValue';
import { Label } from './Label';
import { NO_PRICE } from './PriceWithChange';

type Props = {
  securitySearchResult: SecuritySearchResult;
  onPress: () => void;
  deltaDayLabel: string;
  priceLabel: string;
};

/** A security with its price. */
export const SecuritySearchResultItem = ({
  securitySearchResult,
  onPress,
  deltaDayLabel,
  priceLabel,
}: Props) => {
  const { formatCurrency } = useIntl();
  const { isin, securityType, securityName, changeToday, price } = securitySearchResult;
  return (
    <ListBoxTouch boxHeight={110} onPress={onPress}>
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
        <View style={styles.line}>
          {changeToday && (
            <DeltaTermValue label={deltaDayLabel} decimalDescription={changeToday.percentage} />
          )}
          <View style={styles.price}>
            <Label text={priceLabel} />
            <View style={styles.line}>
              <TextPlain
                text={price ? formatCurrency(price.amount, price.currencyCode) : NO_PRICE}
                fontSize={13}
                fontWeight="black"
                numberOfLines={1}
              />
              <TextPlain
                text={price?.currencyCode}
                fontSize={13}
                uppercase
                style={styles.currency}
              />
            </View>
          </View>
        </View>
      </View>
    </ListBoxTouch>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, paddingHorizontal: 15, paddingVertical: 10, justifyContent: 'space-between' },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, marginLeft: 10 },
  price: { flex: 1, alignItems: 'flex-end' },
  currency: { marginLeft: 4 },
});
