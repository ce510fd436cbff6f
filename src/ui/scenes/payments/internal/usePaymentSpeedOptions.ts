import { useSelector } from 'react-redux';
import { getLocalTimeAtBank } from '~/api/queries/payments/bankClock';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { filterPaymentSpeedOption, type PaymentSpeedOptionFilter } from './paymentSpeedOptions';

/** The bank's speeds, as far as they can be chosen at the time of drawing. */
export const usePaymentSpeedOptions = (paymentSpeedOptionFilter?: PaymentSpeedOptionFilter) => {
  const config = useSelector(dataContextSelector.paymentSpeedConfig);
  const { options, sameDayExpiresAfter, sameDayValidAfter } = config;
  return {
    ...config,
    options: filterPaymentSpeedOption({
      paymentSpeedOptions: options,
      localTimeAtBankCountry: getLocalTimeAtBank(),
      sameDayExpiresAfter,
      sameDayValidAfter,
      paymentSpeedOptionFilter,
    }),
  };
};
