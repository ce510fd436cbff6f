/*
 * Renders the message thread view with two fixed messages and a reply box. Attachments are the
 * only live part: the dummy file picker holds them, and the view's add, remove and submit
 * callbacks lead back to it.
 */
import { CommunicationThreadView } from '~/ui/scenes/communication/thread/CommunicationThreadView';
import {
  MessageItemAlignment,
  type MessageListItem,
} from '~/ui/scenes/communication/thread/messageGroups';
import { CommunicationState } from '~/ui/scenes/communication/thread/useCommunicationThread';
import { useDummyFilePicker } from '~/ui-catalog/kit/useDummyFilePicker';

/**
 * The name here matches createdByName on the message that has createdByMe set to false.
 */
const advisor = {
  advisorKey: 'AdvisorKey',
  firstName: 'Thomas',
  lastName: 'Friis',
  commonName: 'Thomas Friis',
  agreementCombinedKey: '123',
};

/**
 * Both messages refer to this one key, which places them in the same thread.
 */
const threadKey = '0e8f6765-523b-4914-b4a9-d8a27892bc4d';
/**
 * Spread into both list items, so each stands as a single message under the same date label.
 */
const group = { alignment: MessageItemAlignment.SINGLE, date: 'I går' };

/**
 * Newest first: key 7 was created at 21:12, key 6 at 11:12 on the same day. Keep that order, and
 * keep the keys distinct, when adding messages.
 */
const messageGroups: readonly MessageListItem[] = [
  {
    ...group,
    key: 7,
    message: {
      threadKey,
      messageKey: '8f466844-b974-4278-8cd4-43e6be0f2a5e',
      createdByMe: true,
      createdByName: 'Astrid Holm',
      createdTimestamp: '2020-08-18T21:12:07Z',
      body: 'Lorem ipsum dolor sit amet consectetur adipiscing elit sed.',
      attachments: [],
    },
  },
  {
    ...group,
    key: 6,
    message: {
      threadKey,
      messageKey: '0238382a-563a-466a-93c2-296587a54184',
      createdByMe: false,
      createdByName: 'Thomas Friis',
      createdTimestamp: '2020-08-18T11:12:45Z',
      body: 'Ut enim ad minim veniam quis nostrud.',
      attachments: [
        {
          attachmentKey: '82fdb9b9-32f3-40b4-a6ac-039d5f9269c0',
          filename: 'bluetooth.mp4',
          createdTimestamp: '2020-08-18T11:12:45Z',
        },
      ],
    },
  },
];

/** Nothing is sent; only the attachments go. */
export const UICatalogCommunicationThread = () => {
  const { pickFile, uploadAttachmentItems, reset, removeAttachmentItem } = useDummyFilePicker();
  return (
    <CommunicationThreadView
      threadHeaderProps={{
        subject: 'Nyt boliglån',
        advisor,
        categoryLabel: 'Realkredit',
        isPrivate: true,
      }}
      messageGroups={messageGroups}
      communicationState={CommunicationState.REPLY}
      onSubmit={async () => {
        // Clears the picked attachments, then resolves to true without passing the message text
        // anywhere.
        reset();
        return true;
      }}
      onAddAttachmentPress={pickFile}
      uploadAttachmentItems={uploadAttachmentItems}
      onRemoveAttachment={removeAttachmentItem}
    />
  );
};
