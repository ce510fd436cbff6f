import { useRef, useState } from 'react';
import { useSelector } from 'react-redux';
import { useListMessages } from '~/api/queries/messages/useListMessages';
import type { UploadedAttachmentFile } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';
import { companySelectorSelector } from '~/core/accountHolders/companySelectorReducer';
import { customerSettingsSelector } from '~/core/customerSettings/customerSettingsReducer';
import {
  NAVIGATE_BACK_ERROR_CONFIG,
  NO_ACTION_ERROR_CONFIG,
  SUPPRESS_ERROR_CONFIG,
} from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { useErrorHandler } from '~/core/errors/useErrorHandler';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { screenReader } from '~/platform/screenReader/screenReader';
import { useMessageGroups } from './messageGroups';
import {
  type CreateThreadValues,
  createOptimisticThreadKey,
  isOptimisticThreadKey,
} from './optimisticMessages';
import { useOptmisticCreateMessage } from './useOptmisticCreateMessage';
import { useOptmisticCreateThread } from './useOptmisticCreateThread';
import { useUnreadMark } from './useUnreadMark';

export const CommunicationState = {
  /** Messages could not be read. */
  IDLE: 'Idle',
  FETCHING_MESSAGES_FOR_EXISTING_THREAD: 'FetchingMessagesForExistingThread',
  /** The bank doesn't know the thread yet, so nobody can answer in it. */
  REQUESTING_CREATE_THREAD: 'RequestingCreateThread',
  CREATE_THREAD: 'CreateThread',
  REPLY: 'Reply',
} as const;
export type CommunicationState = (typeof CommunicationState)[keyof typeof CommunicationState];

/**
 * A conversation with the bank: one that exists, or one that begins with the first message. What is
 * sent is shown at once; `submitHandler` tells whether the bank has taken it.
 */
export const useCommunicationThread = (
  initialThreadKey: string | undefined,
  createThreadValues: CreateThreadValues | undefined,
) => {
  const [threadKey, setThreadKey] = useState(initialThreadKey);
  const isRequesting = useRef(false);
  const isOpen = useIsSceneOpen();
  const agreements = useSelector(companySelectorSelector.selectedSelfServiceAgreements);
  const { customerName } = useSelector(customerSettingsSelector.customerSettings);
  const isKnownToBank = threadKey !== undefined && !isOptimisticThreadKey(threadKey);
  const { data, error, isLoading, isFetching } = useListMessages(
    threadKey ? { threadKey } : undefined,
    {
      enabled: isKnownToBank,
    },
  );
  // Messages that are there can be read and answered, also when newer ones can't be fetched.
  useErrorHandler(data ? undefined : error, NAVIGATE_BACK_ERROR_CONFIG);
  useUnreadMark(isKnownToBank && data && !isFetching ? threadKey : undefined);
  const dispatchError = useDispatchError();
  const { mutateAsync: createMessage } = useOptmisticCreateMessage();
  const { mutateAsync: createThread } = useOptmisticCreateThread(agreements);

  const getState = () => {
    if (!threadKey) {
      return CommunicationState.CREATE_THREAD;
    }
    if (!isKnownToBank) {
      return CommunicationState.REQUESTING_CREATE_THREAD;
    }
    if (isLoading) {
      return CommunicationState.FETCHING_MESSAGES_FOR_EXISTING_THREAD;
    }
    return data ? CommunicationState.REPLY : CommunicationState.IDLE;
  };

  const describeMessage = (
    body: string,
    optimisticFiles: readonly UploadedAttachmentFile[],
    key: string,
  ) => ({ body, optimisticFiles, optimisticCreatedByName: customerName, threadKey: key });

  const reply = async (body: string, files: readonly UploadedAttachmentFile[]) => {
    const key = assertExists(threadKey, 'Expected thread key to be defined when replying');
    try {
      await createMessage(describeMessage(body, files, key));
      return true;
    } catch (failure) {
      // The message returns to its field. Without the screen there is none, so a dialog tells of it.
      dispatchError(failure, isOpen() ? SUPPRESS_ERROR_CONFIG : NO_ACTION_ERROR_CONFIG);
      return false;
    }
  };

  const create = async (body: string, files: readonly UploadedAttachmentFile[]) => {
    const values = assertExists(
      createThreadValues,
      'Expected thread values to be defined when creating a new thread',
    );
    const optimisticKey = createOptimisticThreadKey();
    setThreadKey(optimisticKey);
    try {
      const firstMessage = describeMessage(body, files, optimisticKey);
      const thread = await createThread({ values, firstMessage });
      setThreadKey(thread.threadKey);
      return true;
    } catch (failure) {
      setThreadKey(undefined);
      dispatchError(failure, NO_ACTION_ERROR_CONFIG);
      return false;
    }
  };

  const send = async (body: string, files: readonly UploadedAttachmentFile[]) => {
    if (isKnownToBank) {
      return reply(body, files);
    }
    // A second press can come before the next drawing: it would create a second thread.
    if (isRequesting.current) {
      return false;
    }
    isRequesting.current = true;
    const isSent = await create(body, files);
    isRequesting.current = false;
    return isSent;
  };

  const submitHandler = async (body: string, files: readonly UploadedAttachmentFile[] = []) => {
    const isSent = await send(body, files);
    if (isSent && body) {
      // Who doesn't see it fly into the conversation hears that it is there.
      screenReader.announce(body);
    }
    return isSent;
  };

  return {
    messageGroups: useMessageGroups(data),
    communicationState: getState(),
    submitHandler,
  };
};
