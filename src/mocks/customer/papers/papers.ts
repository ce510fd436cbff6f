import {
  type DocumentPackage,
  DocumentPackageSigningProof,
  DocumentPackageStatus,
  DocumentPackageUserAction,
  type SignedDocumentListItem,
} from '~/api/types/documents';
import { DocumentStatus, SignedDocumentType } from '~/api/types/enums';
import { dateUtc, toDateTimeString } from '~/base/helpers/dates';
import { money } from '~/mocks/stubs/kit/amounts';
import { hasEInvoices } from '../eInvoices';
import { getDemoCustomer } from '../getDemoCustomer';
import { keep } from '../keep';
import { getPaperTexts } from './paperTexts';

const getDay = (daysAgo: number) => toDateTimeString(dateUtc().subtract(daysAgo, 'day').valueOf());

const { PADES, BIDXML } = DocumentPackageSigningProof;

const createPaper = (
  title: string,
  daysAgo: number,
  signingProofType: DocumentPackageSigningProof,
  position: number,
): DocumentPackage => ({
  documentPackageId: `papers-${position}`,
  title,
  transferDate: `${getDay(daysAgo)}T09:30:00Z`,
  status: DocumentPackageStatus.UNSIGNED,
  signingProofType,
  userAction: DocumentPackageUserAction.SIGN,
});

const createUnsignedPapers = (): DocumentPackage[] => {
  const { kitchenLoan, pledge, onlineBank } = getPaperTexts();
  return (
    [
      [kitchenLoan, 1, PADES],
      [pledge, 1, PADES],
      [onlineBank, 9, BIDXML],
    ] as const
  ).map(([title, daysAgo, signingProofType], index) =>
    createPaper(title, daysAgo, signingProofType, index + 1),
  );
};

/** Those that the customer has paid, the last one by an agreement with the sender. */
const createPaidInvoices = (): SignedDocumentListItem[] => {
  const { creditors, currency } = getDemoCustomer();
  const { E_INVOICE, E_INVOICE_WITH_AUTOGIRO } = SignedDocumentType;
  return (
    [
      [creditors.phone, 26, E_INVOICE, 449],
      [creditors.electricity, 32, E_INVOICE, 1197.2],
      [creditors.gym, 44, E_INVOICE_WITH_AUTOGIRO, 299],
    ] as const
  ).map(([name, daysAgo, type, total], index) => ({
    documentKey: `paid-invoice-${index + 1}`,
    name,
    createdDate: getDay(daysAgo),
    type,
    statusDto: DocumentStatus.PAID,
    amount: money(total, currency),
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
export const getArchive = keep(() => [
  ...createArchive(),
  ...(hasEInvoices() ? createPaidInvoices() : []),
]);

/** By the papers that have to be signed first. */
const getOrders = keep(() => new Map<string, () => void>());

/** What the customer has ordered is theirs once they have signed its paper. */
export const sendPaper = (title: string, deliver: () => void) => {
  const position = getUnsignedPapers().length + getArchive().length + 1;
  const paper = createPaper(title, 0, PADES, position);
  getUnsignedPapers().unshift(paper);
  getOrders().set(paper.documentPackageId, deliver);
};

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
    getOrders().get(documentPackageId)?.();
    getArchive().push({
      documentKey: documentPackageId,
      name: title,
      createdDate: getDay(0),
      type: SignedDocumentType.QUILL_MARK,
      statusDto: DocumentStatus.SIGNED,
    });
  }
};
