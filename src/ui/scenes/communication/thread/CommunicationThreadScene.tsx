import type { CommunicationConfiguration } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { extractFiles } from './attachments/useFileInputUploader';
import { useFilePicker } from './attachments/useFilePicker';
import { CommunicationThreadView } from './CommunicationThreadView';
import type { CreateThreadValues } from './optimisticMessages';
import type { ThreadHeaderProps } from './ThreadHeader';
import { useCommunicationThread } from './useCommunicationThread';

export type CommunicationThreadScenePayload = {
  /** Of a thread that exists. */
  threadKey?: string;
  /** For a new one. */
  createThreadValues?: CreateThreadValues;
  threadHeaderProps: ThreadHeaderProps;
  communicationConfiguration: CommunicationConfiguration;
};

const CommunicationThread = ({ route }: SceneProps<CommunicationThreadScenePayload>) => {
  const { threadKey, createThreadValues, threadHeaderProps, communicationConfiguration } =
    assertExists(route.params.payload);
  const { messageGroups, submitHandler, communicationState } = useCommunicationThread(
    threadKey,
    createThreadValues,
  );
  const { pickFile, uploadAttachmentItems, reset, restore, removeAttachmentItem } = useFilePicker(
    communicationConfiguration,
  );

  const submit = async (text: string) => {
    const items = uploadAttachmentItems;
    reset();
    const isSent = await submitHandler(text, extractFiles(items));
    if (!isSent) {
      restore(items);
    }
    return isSent;
  };

  return (
    <CommunicationThreadView
      threadHeaderProps={threadHeaderProps}
      messageGroups={messageGroups}
      onSubmit={submit}
      communicationState={communicationState}
      onAddAttachmentPress={pickFile}
      uploadAttachmentItems={uploadAttachmentItems}
      onRemoveAttachment={removeAttachmentItem}
    />
  );
};

/** Messages between the customer and the bank about one subject. */
export const CommunicationThreadScene = sceneConnect(CommunicationThread, {
  sceneType: SceneType.COMMUNICATION_THREAD,
});
