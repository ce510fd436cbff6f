/*
 * Mock consent scene for adding a bank, with a button text and a consent text in HTML.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The fragments are joined with no separator, giving one string of a heading followed by two
 * paragraphs. The tags alone divide the text, so each fragment must close its own.
 */
export const PSD2SignupConsentMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_CONSENT,
  type: SceneType.PSD2_SIGNUP_CONSENT,
  contextModel: {
    sceneTitle: 'Tilføj bank',
    approveConsentButton: 'Godkend samtykke',
    consentText: [
      '<h1>Vi har brug for dit samtykke</h1>',
      '<p>For at vise dine konti i en anden bank henter vi oplysninger om konti, saldi og posteringer derfra.</p>',
      '<p>Samtykket gælder, indtil det udløber, eller du sletter forbindelsen til banken.</p>',
    ].join(''),
  },
  ...unusedSections,
};
export const PSD2SignupConsentMockFO = PSD2SignupConsentMockDK;
export const PSD2SignupConsentMockNO = PSD2SignupConsentMockDK;
export const PSD2SignupConsentMockSE = PSD2SignupConsentMockDK;
