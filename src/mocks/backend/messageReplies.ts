import type { CreateMessagePayload, CreateThreadPayload } from '~/api/types/messages';
import { sleep } from '~/base/helpers/sleep';
import { getAdvisors, getBranches } from '~/mocks/customer/messages/advisors';
import { keepUploadedFile, readAttachment } from '~/mocks/customer/messages/attachments';
import { communicationCategories } from '~/mocks/customer/messages/categories';
import {
  createMessage,
  createThread,
  listThreads,
  readMessages,
} from '~/mocks/customer/messages/conversations';
import type { MockRequest } from './MockRequest';

type Agreements = { readonly agreements: readonly string[] };

const UPLOAD_STEPS = [0.25, 0.5, 0.75, 1];

export const messageReplies = {
  listThreads: ({ agreements }: Agreements) => ({ threads: listThreads(agreements) }),
  listMessages: ({ threadKey }: { readonly threadKey: string }) => ({
    messages: readMessages(threadKey),
  }),
  createThread: (payload: CreateThreadPayload) => createThread(payload),
  createMessage: (payload: CreateMessagePayload) => createMessage(payload),
  listCategories: () => ({ categories: communicationCategories }),
  listAdvisors: ({ agreements }: Agreements) => {
    const ofAgreements = ({ agreementCombinedKey }: { readonly agreementCombinedKey: string }) =>
      agreements.includes(agreementCombinedKey);
    return {
      advisors: getAdvisors().filter(ofAgreements),
      advisorBranches: getBranches().filter(ofAgreements),
    };
  },
  listOwnAdvisors: () => ({ advisors: getAdvisors(), advisorBranches: getBranches() }),

  /** Takes its time, so that the visitor sees the file go. */
  upload: async ({ data, onUploadProgress }: MockRequest): Promise<[number, object]> => {
    const file = keepUploadedFile(data as FormData);
    for (const part of UPLOAD_STEPS) {
      onUploadProgress?.({ loaded: part * 1000, total: 1000, bytes: 250, lengthComputable: true });
      await sleep(250);
    }
    return [200, { files: [file] }];
  },
  download: async ({ params }: MockRequest): Promise<[number, object]> => [
    200,
    await readAttachment(params.attachmentKey),
  ],
};
