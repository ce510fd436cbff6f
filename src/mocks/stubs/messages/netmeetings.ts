/*
 * Makes net meetings, a list of two and the reply to joining one. Hosts and attendees come from
 * the shared list of names.
 */
import type { JoinNetmeetingResponse, Netmeeting } from '~/api/types/messages';
import { createFakerInstance } from '~/mocks/stubs/kit/FakeData';
import { acceptableMockNames } from '~/mocks/stubs/kit/sampleValues';
import { stub } from '~/mocks/stubs/kit/stub';

/**
 * Start and end both fall after this day.
 */
const FIRST_DAY = '2021-05-25';

/** A meeting may end before it begins: the two times are drawn apart. */
export const netmeetingStub = stub<Netmeeting>((fake, overrides) => {
  // From none to three people. Each is picked apart, so a name can come twice or be the host's as
  // well.
  const attendees = Array.from({ length: fake.whole(0, 3) }, () => ({
    name: fake.pick(acceptableMockNames),
  }));
  return {
    id: fake.uuid(),
    subject: fake.sentence(3),
    startDateTime: fake.future(1, FIRST_DAY).toISOString(),
    endDateTime: fake.future(1, FIRST_DAY).toISOString(),
    host: { name: fake.pick(acceptableMockNames) },
    attendees,
    ...overrides,
  };
});

export const listNetmeetingsResponseStub = (): Netmeeting[] => {
  // Shared by both meetings, which would otherwise be identical, down to their `id`.
  const fake = createFakerInstance();
  return [netmeetingStub({}, fake), netmeetingStub({}, fake)];
};

export const joinNetmeetingResponseStub = (): JoinNetmeetingResponse => ({
  url: 'https://meetings.invalid/join',
});
