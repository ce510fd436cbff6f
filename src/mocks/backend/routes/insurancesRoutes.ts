import { PARTNER_HOST } from '~/mocks/dataContext/demoHosts';
import type { MockRoute } from '../MockRoute';
import { each, unwritten } from '../stubReplies';

export const insurancesRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_INSURANCES', unwritten('listInsurancesResponseStub')],
  ['GET', 'INSURANCE_DETAILS', unwritten('insuranceDetailsResponseStub')],
  ['GET', 'GET_VAR_AVER_SSO_LINK', each(() => () => ({ url: `${PARTNER_HOST}/rav-ovur` }))],
];
