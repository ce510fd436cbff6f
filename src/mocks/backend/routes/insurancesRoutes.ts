import type { MockRoute } from '../MockRoute';
import { unwritten } from '../stubReplies';

export const insurancesRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_INSURANCES', unwritten('listInsurancesResponseStub')],
  ['GET', 'INSURANCE_DETAILS', unwritten('insuranceDetailsResponseStub')],
  ['GET', 'GET_VAR_AVER_SSO_LINK', unwritten('getRavOvurSsoLinkResponseStub')],
];
