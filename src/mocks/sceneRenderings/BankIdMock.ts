import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/ui/navigation5/SceneType';

export const BankIdMockDK: SceneRendering = {
  id: SceneType.BANK_ID,
  type: SceneType.BANK_ID,
  contextModel: {},
};
export const BankIdMockFO = BankIdMockDK;
export const BankIdMockNO = BankIdMockDK;
export const BankIdMockSE = BankIdMockDK;
