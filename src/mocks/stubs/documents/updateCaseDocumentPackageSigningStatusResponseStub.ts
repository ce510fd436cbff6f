import { DocumentPackageStatus } from '~/api/types/documents';

export const updateCaseDocumentPackageSigningStatusResponseStub = () => ({
  updateCaseDocumentPackageSigningStatusResponse: {
    caseDocumentPackageSigningStatus: DocumentPackageStatus.SIGNED_COMPLETE,
  },
});
