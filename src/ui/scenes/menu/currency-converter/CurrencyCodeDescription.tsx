import { TextPlain } from '~/ui/components/text/TextPlain';
import { useExpectedCurrencyLabels } from './useExpectedCurrencyLabels';

type Props = { currencyCode: string; color?: string };

/** Where the currency comes from. */
export const CurrencyCodeDescription = ({ currencyCode, color }: Props) => (
  <TextPlain
    text={useExpectedCurrencyLabels(currencyCode).countryLabel}
    fontSize={13}
    color={color}
    numberOfLines={1}
    defaultTextAlign="center"
  />
);
