import type { MessageThread } from '~/api/types/messages';
import type { CommunicationThreadIcon } from './CommunicationThreadItem';

export const getThreadIcons = ({
  hasAttachments,
  isPrivate,
  hasUnreadMessages,
}: MessageThread): readonly CommunicationThreadIcon[] => [
  ...(hasAttachments ? (['attachments'] as const) : []),
  ...(isPrivate ? (['lock'] as const) : []),
  ...(hasUnreadMessages ? (['unreadMessages'] as const) : []),
];
