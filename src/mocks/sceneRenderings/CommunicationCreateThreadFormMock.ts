import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

const mandatory = required('Påkrævet');

export const CommunicationCreateThreadFormMockDK: SceneRendering = {
  id: SceneType.COMMUNICATION_CREATE_THREAD_FORM,
  type: SceneType.COMMUNICATION_CREATE_THREAD_FORM,
  contextModel: {
    sceneTitle: 'Opret ny besked',
    submitButtonLabel: 'Ok',
    mandatoryFormFields: {
      subject: field('Overskrift', mandatory),
      sender: field('Fra', mandatory),
      category: field('Kategori', mandatory),
      receiver: field('Modtager'),
      privateMessage: field('Privat', mandatory),
    },
  },
  ...unusedSections,
};
export const CommunicationCreateThreadFormMockFO = CommunicationCreateThreadFormMockDK;
export const CommunicationCreateThreadFormMockNO = CommunicationCreateThreadFormMockDK;
export const CommunicationCreateThreadFormMockSE = CommunicationCreateThreadFormMockDK;
