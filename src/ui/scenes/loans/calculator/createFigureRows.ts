import type { DecimalDescription } from '~/api/types/money';
import { formatMoney } from '~/content/formatting/formatMoney';
import type { I18n } from '~/content/formatting/i18n';
import type { DescriptionListItem } from '~/ui/components/description/detailsBuilder';

type Detail = DescriptionListItem['detail'];

/** Without a value there is no row; zero payments are none, but an amount of zero is an amount. */
const rowOf =
  <Value>(format: (value: Value) => Detail) =>
  (term: string, value: Value | undefined): readonly DescriptionListItem[] =>
    value ? [{ term, detail: format(value) }] : [];

/** One function for each kind of figure that lenders tell of a loan. */
export const createFigureRows = (i18n: I18n) => ({
  money: rowOf((money: Parameters<typeof formatMoney>[1]) => formatMoney(i18n, money)),
  rate: rowOf(i18n.formatPercentage),
  price: rowOf(({ decimalValue }: DecimalDescription) =>
    i18n.formatNumber({ value: decimalValue }),
  ),
  count: rowOf((count: number) => String(count)),
  duration: rowOf(i18n.formatDuration),
  date: rowOf((date: string) => i18n.formatShortDate(date)),
  text: rowOf((text: Detail) => text),
});
