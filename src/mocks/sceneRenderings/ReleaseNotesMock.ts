import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const ReleaseNotesMockDK: SceneRendering = {
  id: SceneType.RELEASE_NOTES,
  type: SceneType.RELEASE_NOTES,
  contextModel: {
    continueButtonLabel: 'Videre',
    releaseNotes: {
      version: '1.1.*',
      title: 'New in this version',
      notes: [
        {
          title: 'Your recordings everywhere',
          teaserText: 'Recordings follow you from device to device.',
        },
        { title: 'At your own pace', teaserText: 'Choose how fast a recording is played.' },
        { title: 'Share with others', teaserText: 'Send a recording to family and friends.' },
      ],
    },
  },
  ...unusedSections,
};
export const ReleaseNotesMockFO = ReleaseNotesMockDK;
export const ReleaseNotesMockNO = ReleaseNotesMockDK;
export const ReleaseNotesMockSE = ReleaseNotesMockDK;
