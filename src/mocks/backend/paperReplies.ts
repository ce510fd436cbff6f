import type {
  CreateSigningLinkPayload,
  CreateSigningLinkResponse,
  ListSignedDocumentsPayload,
  ListSignedDocumentsResponse,
  ListSigningCasesResponse,
  SignedDocumentFile,
} from '~/api/types/documents';
import { SignedDocumentFormat } from '~/api/types/enums';
import { keep } from '~/mocks/customer/keep';
import { getArchive, getUnsignedPapers, signPapers } from '~/mocks/customer/papers/papers';
import { samplePdfFile } from '~/mocks/stubs/messages/sampleFiles';
import { textToBase64 } from '~/platform/crypto/base64';
import type { MakeReply } from './MockRoute';
import { replyFromRequest } from './mockReplies';

/** How long the demo's signing page takes. The app asks for the papers right after it, or never. */
const SIGNING_TIME = 3000;
/** A busy machine takes long to open the page. */
const PATIENCE = 10_000;

const getVisit = keep((): { ids: readonly string[]; time: number } => ({ ids: [], time: 0 }));

type SigningLinkRequest = { readonly createSigningLinkRequest: CreateSigningLinkPayload };

export const createSigningLink: MakeReply = () =>
  replyFromRequest(
    ({ createSigningLinkRequest }: SigningLinkRequest): CreateSigningLinkResponse => {
      Object.assign(getVisit(), {
        ids: createSigningLinkRequest.documentPackageIdList,
        time: Date.now(),
      });
      return {
        createSigningLinkResponse: { signingLink: textToBase64('https://signing.invalid/') },
      };
    },
  );

export const listSigningCases: MakeReply = () =>
  replyFromRequest((): ListSigningCasesResponse => {
    const { ids, time } = getVisit();
    const elapsed = Date.now() - time;
    if (elapsed >= SIGNING_TIME && elapsed < SIGNING_TIME + PATIENCE) {
      signPapers(ids);
    }
    return {
      listSigningCasesResponse: {
        caseList: [{ caseId: 'papers', documentPackageList: getUnsignedPapers() }],
      },
    };
  });

export const listSignedDocuments: MakeReply = () =>
  replyFromRequest(
    ({ filter }: ListSignedDocumentsPayload): ListSignedDocumentsResponse => ({
      documents: getArchive().filter(({ type }) => filter.documentTypes.includes(type)),
    }),
  );

export const getSignedDocumentFile: MakeReply = () =>
  replyFromRequest(
    (): SignedDocumentFile => ({
      documentFormat: SignedDocumentFormat.BASE_64,
      documentBase64: {
        content: samplePdfFile.content,
        mimeType: samplePdfFile.mimeType,
        fileName: samplePdfFile.filename,
      },
    }),
  );
