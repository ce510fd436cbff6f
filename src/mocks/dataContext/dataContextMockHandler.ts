import { getLanguageCode, Locale } from '~/api/types/Locale';
import type { DataContext } from '~/content/dataContext/DataContext';
import type { MockReply, MockRequest } from '~/mocks/backend/MockRequest';
import { showCountry } from '~/mocks/customer/demoCountry';
import { dataContextMockDK } from './dataContextMockDK';
import { dataContextMockFO } from './dataContextMockFO';
import { dataContextMockNO } from './dataContextMockNO';
import { dataContextMockSE } from './dataContextMockSE';

/** Functions, because a country's content is only put together where it is read. */
const dataContexts = new Map<unknown, () => DataContext>([
  [getLanguageCode(Locale.DA_DK), () => dataContextMockDK],
  [getLanguageCode(Locale.SV_SE), () => dataContextMockSE],
  [getLanguageCode(Locale.NB_NO), () => dataContextMockNO],
  [getLanguageCode(Locale.NN_NO), () => dataContextMockNO],
  [getLanguageCode(Locale.FO_FO), () => dataContextMockFO],
]);

/** Answers with the bank's content in the language that the request asks for, else in Danish. */
export const dataContextMockHandler = async ({
  params,
}: Pick<MockRequest, 'params'>): Promise<MockReply> => {
  const dataContext = dataContexts.get(params?.sc_lang)?.() ?? dataContextMockDK;
  showCountry(dataContext.locale.countryCode);
  return [200, dataContext];
};
