import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { SceneType } from '~/ui/navigation5/SceneType';

export const CustodyTransactionsDateRangeMockDK: SceneRendering = {
  id: SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE,
  type: SceneType.CUSTODY_TRANSACTIONS_DATE_RANGE,
  contextModel: {
    sceneTitle: 'Vælg datoer',
    submitButton: 'Anvend',
    mandatoryFormFields: {
      startDate: field('Startdato', required('Required')),
      endDate: field('Slutdato', required('Required')),
    },
  },
  ...unusedSections,
};
export const CustodyTransactionsDateRangeMockFO = CustodyTransactionsDateRangeMockDK;
export const CustodyTransactionsDateRangeMockNO = CustodyTransactionsDateRangeMockDK;
export const CustodyTransactionsDateRangeMockSE = CustodyTransactionsDateRangeMockDK;
