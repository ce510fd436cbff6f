/*
 * Makes advisors whose personal data come from the given generator, while their photos come from a
 * counter shared by all calls.
 */
import type { Advisor } from '~/api/types/messages';
import { stub } from '~/mocks/stubs/kit/stub';
import { getDemoFileAddress } from '~/platform/demoFiles/getDemoFileAddress';

const photos = ['advisor-1.png', 'advisor-2.png', 'advisor-3.png'] as const;
let photoCount = 0;

/** In turn, whoever asks. */
const getNextPhoto = () => {
  // The remainder starts the round again: with three photos, a count of 3 gives index 0.
  const photo = photos[photoCount % photos.length] ?? photos[0];
  photoCount += 1;
  return getDemoFileAddress(photo);
};

export const advisorStub = stub<Advisor>((fake, overrides) => {
  const advisorKey = fake.uuid();
  const agreementCombinedKey = fake.uuid();
  // Drawn before the record, because `commonName` is put together from both names. An override of
  // `firstName` alone leaves `commonName` as drawn.
  const firstName = fake.firstName();
  const lastName = fake.lastName();
  return {
    advisorKey,
    agreementCombinedKey,
    firstName,
    lastName,
    commonName: `${firstName} ${lastName}`,
    email: fake.email(),
    phone: String(fake.whole(11_111_111, 99_999_999)),
    photoUrl: getNextPhoto(),
    ...overrides,
  };
});
