/*
 * Describes the form for starting a new message, giving each input a label and, where needed, a
 * required rule.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Created once and passed to four fields, so editing this text changes the error for subject,
 * sender, category and privacy together. The receiver field is left without it and may stay empty
 * as far as this mock is concerned.
 */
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
