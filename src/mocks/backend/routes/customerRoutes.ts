import {
  createCustomerPreferences,
  listCustomerPreferencesResponse,
  updateCustomerPreferences,
} from '~/mocks/stubs/customerPreferences/customerPreferences';
import {
  getBonusSummaryResponseStub,
  getTovraUserUnionRelationResponseStub,
  listTovraUnionsResponseStub,
  updateTovraUserUnionRelationResponseStub,
} from '~/mocks/stubs/memberOrganisation/memberOrganisation';
import {
  declineAllMandatoryConsentResponseStub,
  getTermsToAcceptResponseStub,
  resetTermsResponseStub,
} from '~/mocks/stubs/terms/termsStubs';
import { getRolesResponse } from '~/mocks/stubs/users/getRolesResponse';
import { listUserAccessDetailsResponseStub } from '~/mocks/stubs/users/userAccess';
import {
  listUserAdminCompaniesResponseStub,
  listUserAdminUsersInCompanyResponseStub,
} from '~/mocks/stubs/users/userAdministration';
import {
  getAgreementPreferences,
  listAgreements,
  saveAgreementPreferences,
  updateAgreementOrder,
} from '../agreementReplies';
import { declineConsent, giveConsent, listTerms } from '../consentReplies';
import { getUserActivity, getUserInformation, updateUserInformation } from '../customerReplies';
import { createReport, listReportTypes } from '../investmentReportReplies';
import type { MockRoute } from '../MockRoute';
import { each, fixed, handler, status } from '../stubReplies';

export const customerRoutes: readonly MockRoute[] = [
  ['GET', 'LIST_SELF_SERVICE_AGREEMENTS', listAgreements],
  ['POST', 'LIST_CUSTOMER_PREFERENCES', fixed(() => listCustomerPreferencesResponse)],
  ['POST', 'UPDATE_CUSTOMER_PREFERENCES', handler(() => updateCustomerPreferences)],
  ['POST', 'CREATE_CUSTOMER_PREFERENCES', handler(() => createCustomerPreferences)],
  ['GET', 'GET_ROLES', fixed(() => getRolesResponse())],
  ['POST', 'NOTIFY_LOGIN', status(200)],
  ['POST', 'RESET_TERMS', each(() => resetTermsResponseStub)],
  ['GET', 'GET_TERMS_TO_ACCEPT', each(() => getTermsToAcceptResponseStub)],
  ['PUT', 'CONFIRM_USER_INFORMATION', status(200)],
  ['POST', 'CREATE_UPDATE_AGREEMENT_PREFERENCES', saveAgreementPreferences],
  ['GET', 'LIST_AGREEMENT_PREFERENCES', getAgreementPreferences],
  ['POST', 'USER_INFORMATION', updateUserInformation],
  ['GET', 'GET_USER_ACTIVITY', getUserActivity],
  ['GET', 'GET_BONUS_SUMMARY', fixed(() => getBonusSummaryResponseStub())],
  ['PUT', 'TOVRA_USER_UNION_RELATION', each(() => updateTovraUserUnionRelationResponseStub)],
  ['GET', 'TOVRA_USER_UNION_RELATION', fixed(() => getTovraUserUnionRelationResponseStub())],
  ['POST', 'GENERATE_NAMS_REPORT', createReport],
  ['GET', 'LIST_TOVRA_UNIONS', fixed(() => listTovraUnionsResponseStub())],
  ['POST', 'LIST_NAMS_REPORT_TYPES', listReportTypes],
  ['GET', 'LIST_USER_ACCESS_DETAILS', each(() => listUserAccessDetailsResponseStub)],
  ['POST', 'DECLINE_ALL_MANDATORY_CONSENT', each(() => declineAllMandatoryConsentResponseStub)],
  ['POST', 'DECLINE_CONSENT', declineConsent],
  ['GET', 'GET_LIST_OF_USERS_IN_COMPANY', each(() => listUserAdminUsersInCompanyResponseStub)],
  ['POST', 'LIST_COMPANIES', each(() => listUserAdminCompaniesResponseStub)],
  ['GET', 'USER_INFORMATION', getUserInformation],
  ['POST', 'LIST_TERMS', listTerms, { delay: 2500 }],
  ['POST', 'GIVE_CONSENT', giveConsent, { delay: 2500 }],
  ['PUT', 'UPDATE_SELF_SERVICE_AGREEMENTS_ORDER', updateAgreementOrder, { delay: 2500 }],
];
