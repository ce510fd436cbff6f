import { updateCaseDocumentPackageSigningStatusResponseStub } from '~/mocks/stubs/documents/updateCaseDocumentPackageSigningStatusResponseStub';
import { acceptAssentLetter, declineAssentLetter, listAssentLetters } from '../consentReplies';
import type { MockRoute } from '../MockRoute';
import {
  createSigningLink,
  getSignedDocumentFile,
  listSignedDocuments,
  listSigningCases,
} from '../paperReplies';
import { each } from '../stubReplies';

export const documentsRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_SIGNED_DOCUMENTS', listSignedDocuments],
  ['GET', 'GET_SIGNED_DOCUMENT_FILE', getSignedDocumentFile],
  ['POST', 'LIST_SIGNING_CASES', listSigningCases],
  ['POST', 'CREATE_SIGNING_LINK', createSigningLink],
  ['DELETE', 'DECLINE_ASSENT_LETTER', declineAssentLetter],
  ['POST', 'ACCEPT_ASSENT_LETTER', acceptAssentLetter],
  ['GET', 'ASSENT_LETTERS', listAssentLetters],
  [
    'POST',
    'UPDATE_CASE_DOCUMENT_PACKAGE_SIGNING_STATUS',
    each(() => updateCaseDocumentPackageSigningStatusResponseStub),
  ],
];
