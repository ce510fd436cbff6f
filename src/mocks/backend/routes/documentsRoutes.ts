import { updateCaseDocumentPackageSigningStatusResponseStub } from '~/mocks/stubs/documents/updateCaseDocumentPackageSigningStatusResponseStub';
import { assentLettersListStub } from '~/mocks/stubs/terms/assentLetterStubs';
import type { MockRoute } from '../MockRoute';
import { each, status, unwritten } from '../stubReplies';

export const documentsRoutes: readonly MockRoute[] = [
  ['POST', 'LIST_SIGNED_DOCUMENTS', unwritten('listSignedDocumentsResponse')],
  ['GET', 'GET_SIGNED_DOCUMENT_FILE', unwritten('getSignedDocumentResponse')],
  ['POST', 'LIST_SIGNING_CASES', unwritten('listSigningCasesResponse')],
  ['POST', 'CREATE_SIGNING_LINK', unwritten('createSigningLinkResponse')],
  ['DELETE', 'DECLINE_ASSENT_LETTER', status(204)],
  ['POST', 'ACCEPT_ASSENT_LETTER', status(201)],
  ['GET', 'ASSENT_LETTERS', each(() => assentLettersListStub)],
  [
    'POST',
    'UPDATE_CASE_DOCUMENT_PACKAGE_SIGNING_STATUS',
    each(() => updateCaseDocumentPackageSigningStatusResponseStub),
  ],
];
