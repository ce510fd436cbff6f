/*
 * Demo content for the scene shown when an insurance does not cover the user: a promotion card
 * with a contact button. The four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { PARTNER_HOST } from '~/mocks/dataContext/demoHosts';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The button address is the shared PARTNER_HOST constant, so the destination changes in one place
 * for the mocks that import it.
 */
export const PskInsuranceCoverageDetailsMockDK: SceneRendering = {
  id: SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
  type: SceneType.PSK_INSURANCE_COVERAGE_DETAILS,
  contextModel: {
    promotionCardTitle: 'You are not covered',
    promotionCardBody:
      'This insurance does not cover you. Contact us to be covered or to hear more.',
    promotionCardButtonTitle: 'Contact us',
    promotionCardButtonUrl: PARTNER_HOST,
  },
  ...unusedSections,
};
export const PskInsuranceCoverageDetailsMockFO = PskInsuranceCoverageDetailsMockDK;
export const PskInsuranceCoverageDetailsMockNO = PskInsuranceCoverageDetailsMockDK;
export const PskInsuranceCoverageDetailsMockSE = PskInsuranceCoverageDetailsMockDK;
