import {
  listDataLoaderCardsResponseStub,
  listDataLoaderLifeInsurancePoliciesResponseStub,
  listDataLoaderLoansResponseStub,
  listDataLoaderMortgageLoansResponseStub,
  listDataLoaderOtherInsurancePoliciesResponseStub,
  listDataLoaderSecuritiesResponseStub,
} from '~/mocks/stubs/totalEngagement/dataLoaderStubs';
import type { MockRoute } from '../MockRoute';
import { each, fixed } from '../stubReplies';
import { editSecurity } from '../tradeOrderReplies';

export const engagementRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_DATA_LOADER_SECURITIES', fixed(() => listDataLoaderSecuritiesResponseStub())],
  [
    'GET',
    'DATA_LOADER_OTHER_INSURANCE_POLICIES',
    fixed(() => listDataLoaderOtherInsurancePoliciesResponseStub()),
  ],
  [
    'GET',
    'LIST_DATA_LOADER_LIFE_INSURANCE_POLICIES',
    fixed(() => listDataLoaderLifeInsurancePoliciesResponseStub()),
  ],
  ['POST', 'LIST_DATA_LOADER_CARDS', each(() => listDataLoaderCardsResponseStub)],
  [
    'GET',
    'LIST_DATA_LOADER_MORTGAGE_LOANS',
    fixed(() => listDataLoaderMortgageLoansResponseStub()),
  ],
  ['GET', 'LIST_DATA_LOADER_LOANS', fixed(() => listDataLoaderLoansResponseStub())],
  ['PUT', 'EDIT_SECURITY', editSecurity],
];
