/*
 * Holds Swedish texts for the Apple Pay introduction and for the confirmation shown once a card
 * has been added. The four exports share them.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Keys starting with cardsView belong to the introduction and those starting with successView to
 * the confirmation. The Swedish wording is also what the DK, FO and NO names return, so tests
 * should not expect Danish here.
 */
export const ApplePaySplashScreenSceneMockDK: SceneRendering = {
  id: SceneType.APPLE_PAY_SPLASH_SCREEN,
  type: SceneType.APPLE_PAY_SPLASH_SCREEN,
  contextModel: {
    cardsViewBodyText:
      'Apple Pay är ett enkelt, snabbt och säkert sätt att betala. Lägg till ditt kort så är det klart att användas.',
    cardsViewHeaderTitle: 'Apple Pay',
    closeButtonLabel: 'Stäng',
    successViewBody1: 'Nu kan du betala i butiker, i appar och på webben.',
    successViewBody2:
      'Håll telefonen mot kortläsaren där du ser symbolen för kontaktlös betalning.',
    successViewHeaderTitle: 'Du är klar!',
    successViewTitle: 'Ditt kort har lagts till i Apple Pay',
  },
  ...unusedSections,
};
export const ApplePaySplashScreenSceneMockFO = ApplePaySplashScreenSceneMockDK;
export const ApplePaySplashScreenSceneMockNO = ApplePaySplashScreenSceneMockDK;
export const ApplePaySplashScreenSceneMockSE = ApplePaySplashScreenSceneMockDK;
