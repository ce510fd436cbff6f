import { View } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { CurrencyLabelMapEntry } from './useLookupCurrencyLabelMapEntry';

type Props = Pick<CurrencyLabelMapEntry, 'countryLabel' | 'currencyLabel'>;

export const CurrencyCodeDescriptionItem = ({ countryLabel, currencyLabel }: Props) => (
  <View>
    <TextPlain text={countryLabel} fontSize={13} fontWeight="black" lineItem />
    <TextPlain text={currencyLabel} fontSize={13} />
  </View>
);
