import type { DecimalDescription } from '~/api/types/money';
import { useIntl } from '~/content/formatting/useIntl';

const MOST_DECIMALS = 6;

/** How many pieces of a security. With a decimal point, "1.234" would read as over a thousand. */
export const useFormatQuantity = () => {
  const { formatNumber } = useIntl();
  return (quantity?: Pick<DecimalDescription, 'decimalValue'>) =>
    formatNumber({
      value: quantity?.decimalValue ?? 0,
      formatOptions: { maximumFractionDigits: MOST_DECIMALS },
    });
};
