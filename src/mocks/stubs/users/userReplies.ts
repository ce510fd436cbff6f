/*
 * Answers an update of user information with a signing operation, and push enrolment with an empty
 * object.
 */
import { signingBundleOperationStub } from '~/mocks/stubs/signing/signingBundleOperationStub';

export const updateUserInformationResponseStub = () => signingBundleOperationStub();

export const pushNotificationsEnrollmentResponseStub = () => ({});
