/*
 * Holds the message inbox texts, including a title and body for when there are no messages.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The empty-state texts are separate from the label for writing a new message, so either can
 * change alone.
 */
export const CommunicationEntryMockDK: SceneRendering = {
  id: SceneType.COMMUNICATION_ENTRY,
  type: SceneType.COMMUNICATION_ENTRY,
  contextModel: {
    sceneTitle: 'Beskeder',
    newMessageLabel: 'Ny besked',
    noMessagesTitle: 'Ingen beskeder',
    noMessagesBody: 'Her kan du trygt udveksle personlige oplysninger med banken.',
  },
  ...unusedSections,
};
export const CommunicationEntryMockFO = CommunicationEntryMockDK;
export const CommunicationEntryMockNO = CommunicationEntryMockDK;
export const CommunicationEntryMockSE = CommunicationEntryMockDK;
