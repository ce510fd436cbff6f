import type { MessageThread, ThreadMessage, UploadedAttachmentFile } from '~/api/types/messages';
import { uuid } from '~/base/helpers/uuid';
import type { ReceiverKeys } from '../new-thread/advisorOptions';

export const toFileKeys = (files: readonly UploadedAttachmentFile[]) =>
  files.map(({ fileKey }) => fileKey);

const OPTIMISTIC_PREFIX = 'optimistic-';

export const createOptimisticThreadKey = () => `${OPTIMISTIC_PREFIX}${uuid()}`;

/** The bank doesn't know the thread yet: it must not be asked about it. */
export const isOptimisticThreadKey = (threadKey: string) => threadKey.startsWith(OPTIMISTIC_PREFIX);

export type NewMessage = {
  readonly optimisticCreatedByName: string;
  readonly optimisticFiles: readonly UploadedAttachmentFile[];
  readonly body: string;
  readonly threadKey: string;
};

/** What the customer sees of a message until the bank has answered. */
export const createOptimisticMessage = ({
  optimisticCreatedByName,
  optimisticFiles,
  body,
  threadKey,
}: NewMessage): ThreadMessage => {
  const now = new Date().toISOString();
  return {
    messageKey: uuid(),
    threadKey,
    body,
    createdByMe: true,
    createdByName: optimisticCreatedByName,
    createdTimestamp: now,
    attachments: optimisticFiles.map(({ fileKey, fileName }) => ({
      attachmentKey: fileKey,
      filename: fileName,
      createdTimestamp: now,
    })),
  };
};

/** What the form for a new thread has collected. */
export type CreateThreadValues = {
  readonly agreementCombinedKey: string;
  readonly subject: string;
  readonly categoryId: number;
  readonly isPrivate: boolean;
  readonly advisor?: ReceiverKeys;
};

/** The receiver as the bank takes it: the agreement is the sender's. */
export const parseAdvisorOptions = ({
  advisorKey,
  advisorBranchKey,
}: Partial<ReceiverKeys> = {}) => ({
  ...(advisorKey !== undefined && { advisorKey }),
  ...(advisorBranchKey !== undefined && { advisorBranchKey }),
});

/** The new thread's row in the list of threads, until the bank has answered. */
export const createOptimisticThread = (
  { categoryId, isPrivate, subject, advisor }: CreateThreadValues,
  threadKey: string,
  createdByName: string,
): MessageThread => {
  const now = new Date().toISOString();
  return {
    ...parseAdvisorOptions(advisor),
    threadKey,
    categoryId,
    isPrivate,
    subject,
    createdByName,
    createdTimestamp: now,
    hasAttachments: false,
    hasUnreadMessages: false,
    readOnly: false,
    lastMessageAuthor: '',
    lastMessageBody: '',
    lastMessageDateTime: now,
  };
};
