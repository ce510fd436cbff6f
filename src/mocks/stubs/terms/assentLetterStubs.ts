/*
 * Makes letters that the customer may have to accept, singly or as a list of five.
 */
import { type AssentLetter, AssentLetterPurpose, AssentLetterType } from '~/api/types/terms';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { randomEnumValue } from '~/mocks/stubs/kit/randomEnum';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * The type and purpose are picked without the fake that is passed in, so handing over a generator
 * doesn't settle them.
 */
export const assentLetterStub = stub<AssentLetter>((fake, overrides) => ({
  key: fake.uuid(),
  text: fake.paragraph(),
  organisationName: fake.words(3),
  printable: fake.coin(),
  accepted: fake.coin(),
  type: randomEnumValue(AssentLetterType),
  typeDescription: fake.words(3),
  purpose: randomEnumValue(AssentLetterPurpose),
  ...overrides,
}));

// Goes on from list to list.
const letterFake = createFakerInstance();

/**
 * The overrides go to all five letters: a key given here is the same in each.
 */
export const assentLettersListStub = (overrides?: Partial<AssentLetter>) =>
  Array.from({ length: 5 }, () => assentLetterStub(overrides, letterFake));
