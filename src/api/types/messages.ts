import type { DateTimeString } from './dates';

export interface MessageThread {
  readonly threadKey: string;
  readonly subject: string;
  readonly categoryId: number;
  readonly createdByName?: string;
  readonly createdTimestamp: DateTimeString;
  readonly hasAttachments: boolean;
  readonly hasUnreadMessages: boolean;
  readonly isPrivate: boolean;
  readonly readOnly: boolean;
  readonly advisorKey?: string;
  readonly advisorBranchKey?: string;
  readonly lastMessageAuthor?: string;
  readonly lastMessageBody?: string;
  readonly lastMessageDateTime: DateTimeString;
}

export interface ListThreadsResponse {
  readonly threads: readonly MessageThread[];
}

/** As the bank writes it: it may leave out an empty list. */
export interface ListThreadsAnswer {
  readonly threads?: readonly MessageThread[];
}

export interface MessageAttachment {
  readonly attachmentKey: string;
  readonly filename: string;
  readonly createdTimestamp: DateTimeString;
}

export interface ThreadMessage {
  readonly messageKey: string;
  readonly threadKey: string;
  readonly body: string;
  readonly createdByMe: boolean;
  readonly createdByName?: string;
  readonly createdTimestamp: DateTimeString;
  readonly attachments: readonly MessageAttachment[];
}

export interface ListMessagesResponse {
  readonly messages: readonly ThreadMessage[];
}

type LeftOut = 'body' | 'attachments' | 'createdTimestamp';

/** As the bank writes it: it may leave out what is empty. */
export interface ListMessagesAnswer {
  readonly messages?: readonly (Omit<ThreadMessage, LeftOut> &
    Partial<Pick<ThreadMessage, LeftOut>>)[];
}

export interface GetCommunicationAttachmentResponse {
  /** Base64. */
  readonly content: string;
  readonly mimeType: string;
  readonly filename: string;
}

/** A file that the bank has received and that no message refers to yet. */
export interface UploadedAttachmentFile {
  readonly fileKey: string;
  readonly fileName: string;
}

export interface CreateCommunicationAttachmentResponse {
  readonly files: readonly UploadedAttachmentFile[];
}

export interface Advisor {
  readonly advisorKey: string;
  readonly agreementCombinedKey: string;
  readonly firstName?: string;
  readonly lastName?: string;
  readonly commonName?: string;
  readonly phone?: string;
  readonly email?: string;
  readonly photoUrl?: string;
}

export interface AdvisorBranch {
  readonly advisorBranchKey: string;
  readonly agreementCombinedKey: string;
  readonly name?: string;
}

export interface ListAdvisorsResponse {
  readonly advisors: readonly Advisor[];
  readonly advisorBranches: readonly AdvisorBranch[];
}

export interface CommunicationCategory {
  readonly id: number;
  readonly categoryNameDADK?: string;
  readonly categoryNameENGB?: string;
  readonly categoryNameFOFO?: string;
  readonly categoryNameNBNO?: string;
  readonly categoryNameNNNO?: string;
  readonly categoryNameSVSE?: string;
}

export interface ListCommunicationCategoriesResponse {
  readonly categories: readonly CommunicationCategory[];
}

export interface CommunicationConfiguration {
  readonly maxAttachmentSizeInBytes: number;
  /** With their dots. */
  readonly allowedFileExtensions?: readonly string[];
  readonly maxAttachmentCountPerMessage?: number;
  readonly maxPreUploadedFiles?: number;
}

export interface Netmeeting {
  readonly id: string;
  readonly subject: string;
  readonly startDateTime: DateTimeString;
  readonly endDateTime: DateTimeString;
  readonly host: { readonly name: string };
  readonly attendees: readonly { readonly name: string }[];
}

export interface JoinNetmeetingResponse {
  readonly url: string;
}

export interface CreateMessagePayload {
  readonly threadKey: string;
  readonly body: string;
  /** Keys of the uploaded attachments. */
  readonly fileKeys: readonly string[];
}

export interface CreateThreadPayload {
  readonly agreementCombinedKey: string;
  readonly categoryId: number;
  readonly isPrivate: boolean;
  readonly subject: string;
  readonly messageBody: string;
  readonly fileKeys: readonly string[];
  readonly advisorKey?: string;
  readonly advisorBranchKey?: string;
}
