import { getInsuranceDetails, listInsurances } from '~/mocks/customer/insurances';
import { PARTNER_HOST } from '~/mocks/dataContext/demoHosts';
import type { MockRequest } from '../MockRequest';
import type { MockRoute } from '../MockRoute';
import { readFromUrl } from '../readFromUrl';
import { each } from '../stubReplies';

export const insurancesRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_INSURANCES', each(() => listInsurances)],
  [
    'GET',
    'INSURANCE_DETAILS',
    each(
      () => (_, request: MockRequest) =>
        getInsuranceDetails(readFromUrl(request, 'INSURANCE_DETAILS', '[INSURANCE_ID]')),
    ),
  ],
  ['GET', 'GET_VAR_AVER_SSO_LINK', each(() => () => ({ url: `${PARTNER_HOST}/rav-ovur` }))],
];
