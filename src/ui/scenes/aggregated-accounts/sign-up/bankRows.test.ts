import { TinkMarket, TinkProviderAccessType } from '~/api/types/tink';
import { tinkProviderStub } from '~/mocks/stubs/tink/tinkProviders';
import { getProviderGroup, listBanks, searchBanks } from './bankRows';

const { OTHER, OPEN_BANKING } = TinkProviderAccessType;
const { DK, SE } = TinkMarket;

const provide = (
  name: string,
  financialInstitutionId: string,
  accessType: TinkProviderAccessType = OTHER,
  market: TinkMarket = DK,
) => tinkProviderStub({ name, displayName: name, financialInstitutionId, accessType, market });

const providers = [
  provide('Aksel', '1'),
  provide('Aksel app', '1', OPEN_BANKING),
  provide('Bølgedal app', '2', OPEN_BANKING),
  provide('Bølgedal', '2'),
  provide('Svensk', '3', OTHER, SE),
  provide('Dansk', '3'),
];
const getNames = (list: readonly { name: string }[]) => list.map(({ name }) => name);

test.each([
  [DK, [OTHER, OPEN_BANKING], ['Aksel', 'Bølgedal app']],
  [DK, [OTHER], ['Aksel']],
  [SE, [OTHER], ['Svensk']],
])('in %s with access %j these banks are listed: %j', (market, accessTypes, expected) => {
  expect(getNames(listBanks(providers, market, accessTypes))).toEqual(expected);
});

test('a bank is found in any case, and leads to all its ways to log in', () => {
  const [found] = searchBanks(providers, 'BØLGEDAL');
  expect(found && getNames(getProviderGroup(providers, found))).toEqual([
    'Bølgedal app',
    'Bølgedal',
  ]);
});
