import { Country } from '~/api/types/Country';
import type {
  OngoingDueDiligenceStatus,
  OngoingDueDiligenceStatusResponse,
} from '~/api/types/dueDiligence';
import { OngoingDueDiligenceType } from '~/api/types/enums';

const createIndicators = (...countries: string[]) =>
  countries.map((country) => ({ indicator_type: 105304, indicator_country: country }));

const taxNumberCheck: OngoingDueDiligenceStatus = {
  type: OngoingDueDiligenceType.TIN,
  remainingSkips: 0,
  indicators: createIndicators(Country.SE, Country.US),
};
const moneyLaunderingCheck: OngoingDueDiligenceStatus = {
  type: OngoingDueDiligenceType.LIAKAML,
  remainingSkips: 3,
  indicators: createIndicators(Country.PL, 'FI'),
};

// One after the other: the customer walks through two checks and is done.

export const getOngoingDueDiligenceStatusResponse1Stub = (): OngoingDueDiligenceStatusResponse => ({
  pending: true,
  statuses: [taxNumberCheck, moneyLaunderingCheck],
});

export const getOngoingDueDiligenceStatusResponse2Stub = (): OngoingDueDiligenceStatusResponse => ({
  pending: true,
  statuses: [moneyLaunderingCheck],
});

export const getOngoingDueDiligenceStatusResponse3Stub = (): OngoingDueDiligenceStatusResponse => ({
  pending: false,
  statuses: [],
});
