/*
 * Checks the rules that the stubs build on: a stub without a generator repeats its record, a
 * shared generator moves on, and overrides leave the other draws alone. The remaining tests draw
 * from a generator directly and check ranges, empty lists, times, the order of enumeration values
 * and rounding. The draws have no random seed of their own, so a result does not vary from run to
 * run.
 */
import { Country } from '~/api/types/Country';
import { amount } from './amounts';
import { createFakerInstance } from './FakeData';
import { randomEnumValues } from './randomEnum';
import { stub } from './stub';

type Person = { id: string; name: string; limits?: { day: number; month?: number } };

const personStub = stub<Person>((fake, overrides) => ({
  id: fake.uuid(),
  name: fake.fullName(),
  limits: { day: fake.whole(), month: fake.whole() },
  ...overrides,
}));

test('a stub repeats its record, and a shared generator goes on', () => {
  expect(personStub()).toEqual(personStub());
  const fake = createFakerInstance();
  const people = [personStub({}, fake), personStub({}, fake)];
  // Two calls on one generator differ, yet the first still equals the default record, as both
  // start from the same point.
  expect(people[0]).toEqual(personStub());
  expect(people[1]?.id).not.toBe(people[0]?.id);
});

test('overrides replace whole fields, even by nothing, and leave the other draws alone', () => {
  const { id, name } = personStub();
  // Were the overrides merged deeply, the drawn `month` would survive here and the comparison
  // would fail.
  expect(personStub({ limits: { day: 1 } })).toEqual({ id, name, limits: { day: 1 } });
  expect(personStub({ limits: undefined }).limits).toBeUndefined();
});

test.each([
  ['both ends of a range', 1, 3, [1, 2, 3]],
  ['one number', 7, 7, [7]],
  ['two decimals where no whole number lies', -0.03, -0.01, [-0.03, -0.02, -0.01]],
])('numbers are drawn from %s', (_, min, max, expected) => {
  const fake = createFakerInstance();
  // A hundred draws from three values make it next to impossible to miss one, and the set drops
  // the repeats.
  const drawn = new Set(Array.from({ length: 100 }, () => fake.whole(min, max)));
  // Without the comparison function the numbers would be sorted as text, which puts -0.01 before
  // -0.03.
  expect([...drawn].sort((a, b) => a - b)).toEqual(expected);
});

test('numbers beyond 32 bits are as varied as small ones', () => {
  const fake = createFakerInstance();
  // The remainder is 1 for odd numbers and 0 for even ones, so about 100 of the 200 should stay.
  // Too few random bits for so wide a range could show as a lopsided share.
  const odd = Array.from({ length: 200 }, () => fake.whole(0, 10 ** 13)).filter((n) => n % 2);
  expect(odd.length).toBeGreaterThan(60);
  expect(odd.length).toBeLessThan(140);
});

test('an empty list yields nothing, not an error', () => {
  const fake = createFakerInstance();
  expect([fake.pick([]), fake.pickSome([]), fake.shuffle([])]).toEqual([undefined, [], []]);
});

test('points in time keep to their side of the reference', () => {
  const fake = createFakerInstance();
  const day = '2021-04-01';
  for (let i = 0; i < 50; i += 1) {
    expect(fake.past(1, day).getTime()).toBeLessThan(Date.parse(day));
    // One day more than a year back, which leaves room for how the generator measures a year.
    expect(fake.past(1, day).getTime()).toBeGreaterThan(Date.parse('2020-03-31'));
    expect(fake.future(2, day).getTime()).toBeGreaterThan(Date.parse(day));
  }
});

test('several values of an enumeration keep its order', () => {
  const order: readonly string[] = Object.values(Country);
  const drawn = randomEnumValues(Country);
  expect(drawn.length).toBeGreaterThan(0);
  expect(drawn).toEqual(order.filter((value) => drawn.includes(value as Country)));
});

test('amounts are whole in their smallest unit', () => {
  expect(amount(128.02)).toEqual({ decimalValue: 128.02, integerValue: 12802, noOfDecimals: 2 });
});
