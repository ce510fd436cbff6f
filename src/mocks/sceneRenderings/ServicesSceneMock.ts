import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';

export const ServicesSceneMockDK: SceneRendering = {
  id: SceneType.SERVICES,
  type: SceneType.SERVICES,
  contextModel: {
    sceneTitle: 'Produkter og Services',
    psd2banksText: 'Konti i andre banker',
    pushNotificationsText: 'Push notifikationer',
    avoidOverdraft: 'Undgå overtræk',
    createAccount: 'Opret ny konto',
    insurances: 'Insurances',
    bankIdLink: 'BankId',
  },
};
export const ServicesSceneMockFO = ServicesSceneMockDK;
export const ServicesSceneMockNO = ServicesSceneMockDK;
export const ServicesSceneMockSE = ServicesSceneMockDK;
