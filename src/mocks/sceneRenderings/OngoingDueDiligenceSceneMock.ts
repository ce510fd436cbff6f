/*
 * Mock content for the scene that asks customers to update their information. A shared body text
 * is built first, then reused both for the scene itself and for each flow made by createFlow.
 */
import { OngoingDueDiligenceType } from '~/api/types/enums';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { NET_BANK_HOST } from '~/mocks/dataContext/demoHosts';

/**
 * Joined with a double line break, which gives blank lines between the three paragraphs and none
 * after the last. The result holds HTML tags.
 */
const bodyText = [
  'Vi skal have opdaterede oplysninger om vores kunder. Derfor beder vi dig svare på nogle spørgsmål.',
  'Du er velkommen til at kontakte banken, hvis du har spørgsmål.',
  'På forhånd tak for hjælpen.',
].join('<br><br>');
/**
 * The header interpolates the runtime value of the enum member, so its wording follows that value
 * and not the member's name.
 */
const createFlow = (type: OngoingDueDiligenceType) => ({
  type,
  headerTitle: `Welcome to the ${type} flow`,
  bodyText,
});

/**
 * The {{country}} markers are literal text here, because these strings are not template literals;
 * whatever shows the labels has to fill them in.
 */
export const OngoingDueDiligenceSceneMockDK: SceneRendering = {
  id: SceneType.ONGOING_DUE_DILIGENCE,
  type: SceneType.ONGOING_DUE_DILIGENCE,
  contextModel: {
    headerTitle: 'Opdater dine oplysninger',
    bodyText,
    nextButtonLabel: 'Start',
    ongoingDueDiligenceUrl: `${NET_BANK_HOST}/da/revuroz/pendingrequirements/odd/odd-flow`,
    skipButtonLabel: 'Senere',
    flows: [
      createFlow(OngoingDueDiligenceType.FATCACRS),
      createFlow(OngoingDueDiligenceType.LIAKAML),
      createFlow(OngoingDueDiligenceType.TIN),
    ],
    indicators: [
      { value: 105301, label: 'Foreign citizenship for {{country}} ' },
      { value: 105303, label: 'Foreign place of birth in {{country}}' },
      { value: 105304, label: 'Foreign phone number for {{country}}' },
      { value: 105306, label: 'Foreign address in {{country}}' },
      { value: 105308, label: 'Foreign address for proxy holder in {{country}}' },
    ],
  },
};
export const OngoingDueDiligenceSceneMockFO = OngoingDueDiligenceSceneMockDK;
export const OngoingDueDiligenceSceneMockNO = OngoingDueDiligenceSceneMockDK;
export const OngoingDueDiligenceSceneMockSE = OngoingDueDiligenceSceneMockDK;
