/*
 * Formats the amount that the activity summary finds; missing details pass undefined to the
 * formatter, so screens can call this before their data has loaded.
 */
import { useSafelyFormatting } from '~/content/formatting/useSafelyFormatting';
import { type ActivityDetailsRecord, getActivityDetailsAmount } from './activityDetailsSummary';

export const useGetActivityDetailsAmountFormatted = (
  details: ActivityDetailsRecord | undefined,
  showCurrencyDisplay = false,
) => {
  const { safelyFormatCurrency } = useSafelyFormatting();
  const value = getActivityDetailsAmount(details);
  return safelyFormatCurrency(value?.amount, value?.currencyCode, { showCurrencyDisplay });
};
