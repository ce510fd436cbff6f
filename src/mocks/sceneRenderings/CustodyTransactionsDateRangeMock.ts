import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { field, required } from '~/mocks/sceneRenderings/kit/formFields';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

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
