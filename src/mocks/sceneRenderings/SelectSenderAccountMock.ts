import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const SelectSenderAccountMockDK: SceneRendering = {
  id: SceneType.SELECT_SENDER_ACCOUNT,
  type: SceneType.SELECT_SENDER_ACCOUNT,
  contextModel: {
    sceneTitle: 'Vælg konto',
    myAccountsTitle: 'Mine konti',
    insufficientFundsWarning: 'Ikke dækning',
  },
  ...unusedSections,
};
export const SelectSenderAccountMockFO = SelectSenderAccountMockDK;
export const SelectSenderAccountMockNO = SelectSenderAccountMockDK;
export const SelectSenderAccountMockSE = SelectSenderAccountMockDK;
