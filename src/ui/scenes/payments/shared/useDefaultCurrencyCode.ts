import { useEffect } from 'react';
import { useSelector } from 'react-redux';
import { currencySelectors } from '~/api/entities/currencySelectors';
import { CurrencyCode } from '~/api/types/CurrencyCode';
import { createLogger } from '~/base/createLogger';

const logger = createLogger('payment');

export const useDefaultCurrencyCode = () => {
  const currencyCode = useSelector(currencySelectors.nationalCurrency)?.currencyCode;
  useEffect(() => {
    if (!currencyCode) {
      logger.warn('No currencies present yet');
    }
  }, [currencyCode]);
  return currencyCode ?? CurrencyCode.DKK;
};
