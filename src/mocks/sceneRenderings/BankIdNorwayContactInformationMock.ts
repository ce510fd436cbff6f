import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const BankIdNorwayContactInformationMockDK: SceneRendering = {
  id: SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION,
  type: SceneType.BANK_ID_NORWAY_CONTACT_INFORMATION,
  contextModel: {},
};
export const BankIdNorwayContactInformationMockFO = BankIdNorwayContactInformationMockDK;
export const BankIdNorwayContactInformationMockNO = BankIdNorwayContactInformationMockDK;
export const BankIdNorwayContactInformationMockSE = BankIdNorwayContactInformationMockDK;
