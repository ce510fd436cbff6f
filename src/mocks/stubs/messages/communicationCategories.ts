/*
 * Makes message categories, singly or as the fixed list of the demo. The list reuses the single
 * stub and overrides its names.
 */
import type {
  CommunicationCategory,
  ListCommunicationCategoriesResponse,
} from '~/api/types/messages';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * The default names differ by language, which shows which field a screen reads.
 */
export const communicationCategoryStub = stub<CommunicationCategory>((fake, overrides) => ({
  id: fake.whole(),
  categoryNameDADK: 'NAME_DK_1',
  categoryNameENGB: 'NAME_EN_1',
  categoryNameFOFO: 'NAME_FO_1',
  categoryNameNBNO: 'NAME_NB_1',
  categoryNameNNNO: 'NAME_NN_1',
  categoryNameSVSE: 'NAME_SV_1',
  ...overrides,
}));

const categoryNames = [
  'My economy',
  'Credit cards',
  'Mortgage',
  'Insurance',
  'Investment',
  'Pension',
  'Message',
  'Accounts',
  'Other',
  'Netmeeting',
  'Order cash',
];

/**
 * Each name goes into all six language fields, so a category reads the same in whatever language
 * is chosen. The order is that of `categoryNames`.
 */
export const listCommunicationCategoriesResponse = (): ListCommunicationCategoriesResponse => ({
  categories: categoryNames.map((name) =>
    communicationCategoryStub({
      categoryNameDADK: name,
      categoryNameENGB: name,
      categoryNameFOFO: name,
      categoryNameNBNO: name,
      categoryNameNNNO: name,
      categoryNameSVSE: name,
    }),
  ),
});
