/*
 * Demo labels for a single PSK insurance, with its coverage and policy sections and a link to the
 * partner's login page. The four exports are one object.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { PARTNER_HOST } from '~/mocks/dataContext/demoHosts';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The link is joined to PARTNER_HOST when the module loads; the path supplies the leading slash,
 * so the host should not end in one.
 */
export const PskInsuranceDetailsMockDK: SceneRendering = {
  id: SceneType.PSK_INSURANCE_DETAILS,
  type: SceneType.PSK_INSURANCE_DETAILS,
  contextModel: {
    coverageSection: 'Dækninger',
    policeSection: 'Police',
    insuranceExternalLinkTitle: 'Go to PSK to see your policy',
    insuranceExternalLinkUrl: `${PARTNER_HOST}/min-adgang/login`,
    insuranceNumber: 'Policenummer ',
    date: 'Due date',
    price: 'Price per year',
    coverage: 'Coverage',
  },
  ...unusedSections,
};
export const PskInsuranceDetailsMockFO = PskInsuranceDetailsMockDK;
export const PskInsuranceDetailsMockNO = PskInsuranceDetailsMockDK;
export const PskInsuranceDetailsMockSE = PskInsuranceDetailsMockDK;
