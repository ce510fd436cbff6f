/*
 * Mock content for choosing a bank to add. Unlike a pure set of labels, it also carries settings:
 * the consent length in months, the callback address, the country restriction and the access types
 * to offer.
 */
import { TinkProviderAccessType } from '~/api/types/tink';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { NET_BANK_HOST } from '~/mocks/dataContext/demoHosts';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * enabledAccessTypes lists OTHER and OPEN_BANKING, and a further type has to be added to that
 * array. callbackUri takes its host from NET_BANK_HOST, so it follows a change of demo host.
 */
export const PSD2SignupBankListMockDK: SceneRendering = {
  id: SceneType.PSD2_SIGNUP_BANK_LIST,
  type: SceneType.PSD2_SIGNUP_BANK_LIST,
  contextModel: {
    sceneTitle: 'Tilføj bank',
    tinkMarketOptionLabelDenmark: 'Danmark',
    tinkMarketOptionLabelNorway: 'Norge',
    tinkMarketOptionLabelSweden: 'Sverige',
    tinkMarketOptionLabelFaroe: 'Færøerne',
    chooseMarketLabel: 'Land',
    chooseMarketSceneTitle: 'Vælg land',
    consentValidMonths: 13,
    callbackUri: `${NET_BANK_HOST}/revuroz/settings/revuroz psd2 settings/psd2 login landing page`,
    onlyOwnCountry: false,
    enabledAccessTypes: [TinkProviderAccessType.OTHER, TinkProviderAccessType.OPEN_BANKING],
    filterPlaceholder: 'Søg efter bank',
  },
  ...unusedSections,
};
export const PSD2SignupBankListMockFO = PSD2SignupBankListMockDK;
export const PSD2SignupBankListMockNO = PSD2SignupBankListMockDK;
export const PSD2SignupBankListMockSE = PSD2SignupBankListMockDK;
