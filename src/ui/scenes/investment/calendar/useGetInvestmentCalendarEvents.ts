import { keepPreviousData } from '@tanstack/react-query';
import { useState } from 'react';
import { useInvestmentCalendarEvents } from '~/api/queries/investment/useInvestmentCalendarEvents';
import { dateUtc } from '~/base/helpers/dates';

const DAYS_AHEAD = 30;

type Options = {
  securityCombinedKey?: string;
  enableQuery?: boolean;
  numberOfDaysAhead?: number;
};

/** What happens to companies from today on. A wider window keeps what is shown while it loads. */
export const useGetInvestmentCalendarEvents = ({
  securityCombinedKey,
  enableQuery = true,
  numberOfDaysAhead = DAYS_AHEAD,
}: Options) => {
  // A start that moves on at midnight would ask for everything anew.
  const [today] = useState(() => dateUtc().startOf('day'));
  return useInvestmentCalendarEvents(
    {
      securityCombinedKey,
      startDateTime: today.toISOString(),
      endDateTime: today.add(numberOfDaysAhead, 'day').toISOString(),
    },
    { enabled: enableQuery, placeholderData: keepPreviousData },
  );
};
