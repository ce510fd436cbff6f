import { CommunicationAttachmentSagaActions } from '~/api/requests/messages/communicationAttachmentEntitySaga';
import { NO_ACTION_ERROR_CONFIG, SUPPRESS_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useRequest } from '~/core/requests/useRequest';
import { appendFile } from '~/platform/files/appendFile';
import type { UploadFile } from '~/platform/files/types';

type OnProgress = (loaded: number, total?: number) => void;

/** Sends files to the bank. A failure is reported, unless the customer has left the conversation. */
export const useUploadAttachment = () => {
  const isOpen = useIsSceneOpen();
  const { request } = useRequest(
    CommunicationAttachmentSagaActions.createCommunicationAttachment,
    () => (isOpen() ? NO_ACTION_ERROR_CONFIG : SUPPRESS_ERROR_CONFIG),
  );

  const upload = async (files: UploadFile | readonly UploadFile[], onProgress: OnProgress) => {
    const form = new FormData();
    for (const file of [files].flat()) {
      await appendFile(form, 'attachments', file);
    }
    return request(form, {
      headers: { 'Content-Type': 'multipart/form-data' },
      onUploadProgress: ({ loaded, total }) => onProgress(loaded, total),
    });
  };
  return { upload };
};
