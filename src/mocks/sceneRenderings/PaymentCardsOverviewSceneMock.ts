/*
 * Demo content for the payment cards overview scene, including the artwork for each mocked card
 * type. The artwork table is built once when the module loads, by running a picture name through a
 * small helper, and is then placed in the context model beside the texts.
 */
import type { PaymentCardImages, SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { CardPlastTypeMock } from '~/mocks/stubs/cards/CardPlastTypeMock';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';
import type { DemoPicture } from '~/platform/demoFiles/types';

/**
 * Resolves the picture once and uses that address for small, medium and large, so all three sizes
 * show the same file.
 */
const createCardLook = (
  picture: DemoPicture,
  displayChip: boolean,
  fontColor: 'dark' | 'light',
) => {
  const address = getDemoFileAddress(picture);
  return { small: address, medium: address, large: address, displayChip, fontColor };
};
/**
 * Both light debit entries use the same picture and dark font; only displayChip differs, true for
 * one and false for the other.
 */
const cardTypeLogos: PaymentCardImages = {
  [CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT]: createCardLook('card-bg-mock-light.png', true, 'dark'),
  [CardPlastTypeMock.MOCK_REF_DEBIT_DARK]: createCardLook('card-bg-mock-dark.png', true, 'light'),
  [CardPlastTypeMock.MOCK_REF_MASTER]: createCardLook('card-bg-mock-master.png', true, 'dark'),
  [CardPlastTypeMock.MOCK_REF_DEBIT_LIGHT_NO_CHIP]: createCardLook(
    'card-bg-mock-light.png',
    false,
    'dark',
  ),
};

export const PaymentCardsOverviewSceneMockDK: SceneRendering = {
  id: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
  type: SceneType.PAYMENT_CARDS_OVERVIEW_SCENE,
  contextModel: {
    sceneTitle: 'Mine kort',
    noCardsLabel: 'Du har ingen kort',
    noCardsExplainerLabel: 'Her vises dine kort. Kontakt banken, hvis du ikke kan se dem.',
    noCardsCtaButtonLabel: 'Kontakt rådgiver',
    cardTypeLogos,
  },
};
/**
 * Plain aliases, so the card artwork table is shared as well as the texts.
 */
export const PaymentCardsOverviewSceneMockFO = PaymentCardsOverviewSceneMockDK;
export const PaymentCardsOverviewSceneMockNO = PaymentCardsOverviewSceneMockDK;
export const PaymentCardsOverviewSceneMockSE = PaymentCardsOverviewSceneMockDK;
