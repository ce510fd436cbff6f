import { StyleSheet, View } from 'react-native';
import { type InstantPriceGroup, SecurityType } from '~/api/types/securities';
import { formatMoney } from '~/content/formatting/formatMoney';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ListBoxTouch } from '~/ui/components/list-boxes/ListBoxTouch';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { SitecoreSecurityLogo } from '~/ui/views/logos/SitecoreSecurityLogo';

export type InstantPriceSecurity = InstantPriceGroup['securities'][number];

type Props = {
  security: InstantPriceSecurity;
  onPress: (security: InstantPriceSecurity) => void;
};

/** For how much the bank buys a security, and for how much it sells it. */
export const InvestmentInstantPriceSecurityListItem = ({ security, onPress }: Props) => {
  const { labels } = useLabelProvider<'instantSellPriceLabel' | 'instantBuyPriceLabel'>();
  const intl = useIntl();
  const { isin, name, sellPrice, buyPrice } = security;
  return (
    <ListBoxTouch boxHeight={120} onPress={() => onPress(security)}>
      <View style={styles.box}>
        <View style={styles.name}>
          <SitecoreSecurityLogo isin={isin} securityType={SecurityType.SHARE} size="small" />
          <TextPlain
            text={name}
            fontSize={14}
            fontWeight="black"
            numberOfLines={1}
            style={styles.nameText}
          />
        </View>
        <View style={styles.prices}>
          <View>
            <TextPlain text={labels.instantSellPriceLabel} fontSize={13} lineItem />
            <TextPlain text={formatMoney(intl, sellPrice)} fontSize={13} fontWeight="bold" />
          </View>
          <View style={styles.right}>
            <TextPlain text={labels.instantBuyPriceLabel} fontSize={13} lineItem />
            <TextPlain text={formatMoney(intl, buyPrice)} fontSize={13} fontWeight="bold" />
          </View>
        </View>
      </View>
    </ListBoxTouch>
  );
};

const styles = StyleSheet.create({
  box: { flex: 1, padding: 15, justifyContent: 'space-between' },
  name: { flexDirection: 'row', alignItems: 'center' },
  nameText: { flex: 1, marginLeft: 10 },
  prices: { flexDirection: 'row', justifyContent: 'space-between' },
  right: { alignItems: 'flex-end' },
});
