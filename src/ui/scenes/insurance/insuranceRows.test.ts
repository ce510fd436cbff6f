import { Country } from '~/api/types/Country';
import { InsuranceType } from '~/api/types/insurances';
import { Locale } from '~/api/types/Locale';
import { i18n } from '~/content/formatting/i18n';
import { getInsuranceTypeIcon } from './insuranceIcons';
import { detailFromInsurableObjectProperty, getDescriptionList } from './insuranceRows';

const danish = i18n(Country.DK, Locale.DA_DK);

test.each([
  [{ amount: 3461, unit: 'kr' }, '3.461,00'],
  [{ amount: 20_000, unit: 'km', prefix: 'op til' }, 'op til 20000 km'],
  [{ prefix: 'ubegrænset' }, 'ubegrænset'],
])('%j reads %s', (property, text) => {
  expect(detailFromInsurableObjectProperty({ title: '', ...property }, danish)).toBe(text);
});

test('a coverage tells first what the customer pays', () => {
  const limits = [{ title: 'limit', amount: 1, unit: 'kr' }];
  const deductibles = [{ title: 'deductible', amount: 2, unit: 'kr' }];
  const terms = getDescriptionList({ limits, deductibles }, danish).map(({ term }) => term);
  expect(terms).toEqual(['deductible', 'limit']);
});

test.each([
  [InsuranceType.COTTAGE, 'houseSun'],
  ['cottage', 'umbrella'],
  ['constructor', 'umbrella'],
])('a policy of type %s has the icon %s', (type, icon) => {
  expect(getInsuranceTypeIcon(type as InsuranceType).small).toBe(icon);
});
