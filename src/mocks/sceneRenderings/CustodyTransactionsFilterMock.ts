import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

export const CustodyTransactionsFilterMockDK: SceneRendering = {
  id: SceneType.CUSTODY_TRANSACTIONS_FILTER,
  type: SceneType.CUSTODY_TRANSACTIONS_FILTER,
  contextModel: {
    sceneTitle: 'Vælg periode',
    filterOptionWeek: 'Seneste uge',
    filterOptionMonth: 'Seneste måned',
    filterOptionMonth3: 'Seneste 3 måneder',
    filterOptionYear: 'Seneste år',
    filterOptionCustom: 'Vælg datoer',
  },
  ...unusedSections,
};
export const CustodyTransactionsFilterMockFO = CustodyTransactionsFilterMockDK;
export const CustodyTransactionsFilterMockNO = CustodyTransactionsFilterMockDK;
export const CustodyTransactionsFilterMockSE = CustodyTransactionsFilterMockDK;
