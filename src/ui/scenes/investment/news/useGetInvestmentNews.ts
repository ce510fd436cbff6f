import { keepPreviousData } from '@tanstack/react-query';
import { useInvestmentNews } from '~/api/queries/investment/useInvestmentNews';
import { Locale } from '~/api/types/Locale';
import { NewsLanguage } from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { useIntl } from '~/content/formatting/useIntl';

/** The languages in which there are news; who reads another one gets all of them. */
export const mapLocaleToInvestmentNewsLanguage = (locale: Locale): NewsLanguage | undefined => {
  switch (locale) {
    case Locale.DA_DK:
    case Locale.FO_FO:
      return NewsLanguage.DA;
    case Locale.SV_SE:
      return NewsLanguage.SE;
    default:
      return undefined;
  }
};

type Options = { numberOfDaysBackInTime: number; securityCombinedKey?: string };

/** The news of whole days, up to today. */
export const useGetInvestmentNews = ({ numberOfDaysBackInTime, securityCombinedKey }: Options) => {
  const { locale } = useIntl();
  const today = dateUtc();
  return useInvestmentNews(
    {
      startDateTime: today.startOf('day').subtract(numberOfDaysBackInTime, 'day').toISOString(),
      endDateTime: today.endOf('day').toISOString(),
      language: mapLocaleToInvestmentNewsLanguage(locale),
      securityCombinedKey,
    },
    { placeholderData: keepPreviousData },
  );
};
