import {
  type DocumentPackage,
  DocumentPackageSigningProof,
  DocumentPackageStatus,
  DocumentPackageUserAction,
  type SignedDocumentListItem,
} from '~/api/types/documents';
import { DocumentStatus, SignedDocumentType } from '~/api/types/enums';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { keep } from '../keep';
import { getPaperTexts } from './paperTexts';

const getDay = (daysAgo: number) => toDateTimeString(dateUtc().subtract(daysAgo, 'day').valueOf());

const createUnsignedPapers = (): DocumentPackage[] => {
  const { kitchenLoan, pledge, onlineBank } = getPaperTexts();
  const { PADES, BIDXML } = DocumentPackageSigningProof;
  return (
    [
      [kitchenLoan, 1, PADES],
      [pledge, 1, PADES],
      [onlineBank, 9, BIDXML],
    ] as const
  ).map(([title, daysAgo, signingProofType], index) => ({
    documentPackageId: `papers-${index + 1}`,
    title,
    transferDate: `${getDay(daysAgo)}T09:30:00Z`,
    status: DocumentPackageStatus.UNSIGNED,
    signingProofType,
    userAction: DocumentPackageUserAction.SIGN,
  }));
};

const createArchive = (): SignedDocumentListItem[] => {
  const texts = getPaperTexts();
  const { E_ARCHIVE, QUILL_MARK, BS_DOCUMENT } = SignedDocumentType;
  const { READ, UNREAD, SIGNED, RECEIVED } = DocumentStatus;
  return (
    [
      [texts.interestChange, 6, E_ARCHIVE, UNREAD],
      [texts.collectedBills, 21, BS_DOCUMENT, RECEIVED],
      [texts.custodyAgreement, 112, QUILL_MARK, SIGNED],
      [texts.cardTerms, 240, E_ARCHIVE, READ],
      [texts.yearlyStatement, 330, E_ARCHIVE, READ],
    ] as const
  ).map(([name, daysAgo, type, statusDto], index) => ({
    documentKey: `archived-${index + 1}`,
    name,
    createdDate: getDay(daysAgo),
    type,
    statusDto,
  }));
};

export const getUnsignedPapers = keep(createUnsignedPapers);
export const getArchive = keep(createArchive);

/** Signed papers go to the archive. */
export const signPapers = (ids: readonly string[]) => {
  const papers = getUnsignedPapers();
  for (const { documentPackageId, title } of papers.filter((paper) =>
    ids.includes(paper.documentPackageId),
  )) {
    papers.splice(
      papers.findIndex((paper) => paper.documentPackageId === documentPackageId),
      1,
    );
    getArchive().push({
      documentKey: documentPackageId,
      name: title,
      createdDate: getDay(0),
      type: SignedDocumentType.QUILL_MARK,
      statusDto: DocumentStatus.SIGNED,
    });
  }
};
