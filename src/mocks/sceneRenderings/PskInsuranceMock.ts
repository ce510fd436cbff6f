/*
 * Demo content for the PSK insurance scene, covering the consent card, the empty state, claim and
 * contact links, and labels for insurance data. Two mappings translate the frequency and category
 * enum values from the API types into display texts. The four exports share the same object,
 * mappings included.
 */
import { InsuranceCategory, InsuranceFrequency } from '~/api/types/insurances';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { PARTNER_HOST } from '~/mocks/dataContext/demoHosts';
import { labelMapping } from '~/mocks/sceneRenderings/kit/labelMapping';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * Each mapping is built from pairs of enum member and label, so a new frequency or category needs
 * its own pair here; for example, EVERY_TWO_MONTHS is paired with 'Hver 2. måned'. The info and
 * contact links both use PARTNER_HOST as it is, while the claim link adds a path to it.
 * {{bankName}} stays in the text as a literal token.
 */
export const PskInsuranceMockDK: SceneRendering = {
  id: SceneType.PSK_INSURANCE,
  type: SceneType.PSK_INSURANCE,
  contextModel: {
    sceneTitle: 'Insurances',
    accessibilityLabelPSKLogo: 'PSK logo',
    informationText:
      '{{bankName}} has an agreement with PSK. If you already have insurances with PSK, give your consent to see your insurances and coverages here.',
    informationTextNoInsurances: 'You have no insurances with PSK.',
    infoButtonTitle: 'Read more',
    infoButtonLink: PARTNER_HOST,
    consentCardTitle: 'See your insurances',
    consentCardBody: 'Give your consent to see your insurances from PSK here.',
    consentCardButtonTitle: 'Give consent',
    noInsurancesCardTitle: 'No insurances',
    noInsurancesCardBody: 'Contact the bank to get insurances from PSK.',
    noInsurancesCardButtonTitle: 'Contact the bank',
    linkButtonCreateClaimTitle: 'Report a claim',
    linkButtonCreateClaimUrl: `${PARTNER_HOST}/anmeld-skade`,
    linkButtonContact: 'Contact PSK',
    linkButtonContactUrl: PARTNER_HOST,
    totalPrice: 'Samlet årlig præmie',
    insuranceFrequency: labelMapping(
      [InsuranceFrequency.EVERY_MONTH, 'Hver måned'],
      [InsuranceFrequency.EVERY_TWO_MONTHS, 'Hver 2. måned'],
      [InsuranceFrequency.EVERY_THREE_MONTHS, 'Hver 3. måned'],
      [InsuranceFrequency.EVERY_FOUR_MONTHS, 'Hver 4. måned'],
      [InsuranceFrequency.EVERY_SIX_MONTHS, 'Hver 6. måned'],
      [InsuranceFrequency.EVERY_YEAR, 'Hvert år'],
      [InsuranceFrequency.ONCE, 'Én gang'],
    ),
    insuranceCategory: labelMapping(
      [InsuranceCategory.BUILDINGS, 'Bygninger'],
      [InsuranceCategory.EMPLOYEES, 'Medarbejdere'],
      [InsuranceCategory.FAMILY, 'Familie'],
      [InsuranceCategory.HEALTH, 'Sundhed'],
      [InsuranceCategory.HOUSING, 'Bolig'],
      [InsuranceCategory.OPERATIONS, 'Drift'],
      [InsuranceCategory.OTHER, 'Andet'],
      [InsuranceCategory.VEHICLES, 'Køretøjer'],
    ),
  },
  ...unusedSections,
};
export const PskInsuranceMockFO = PskInsuranceMockDK;
export const PskInsuranceMockNO = PskInsuranceMockDK;
export const PskInsuranceMockSE = PskInsuranceMockDK;
