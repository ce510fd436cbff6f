import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { currencySelectors } from '~/api/entities/currencySelectors';
import { assertExists } from '~/base/assertExists';
import { createLogger } from '~/base/createLogger';
import { useIntl } from '~/content/formatting/useIntl';
import { countryToCurrencyCode } from '~/ui/scenes/inputs/shared/countryToCurrencyCode';

const logger = createLogger('payment');

/** As the bank says; until it does, the currency of its country. */
export const useDefaultCurrencyCode = (): string => {
  const { country } = useIntl();
  const currencyCode = useSelector(currencySelectors.nationalCurrency)?.currencyCode;
  useEffect(() => {
    if (!currencyCode) {
      logger.warn('No currencies present yet');
    }
  }, [currencyCode]);
  return currencyCode ?? assertExists(countryToCurrencyCode[country]);
};
