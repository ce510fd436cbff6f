import type MockAdapter from 'axios-mock-adapter';
import { Country } from '~/api/types/Country';
import { Locale } from '~/api/types/Locale';
import { MockProfileId } from '~/dev/fakeLogin/MockProfileId';
import { replyWith } from './mockReplies';
import { tarnTestEndpoints } from './tarnTestEndpoints';

/** A customer that the whole app can be tested as. */
export type MockProfile = {
  readonly id: MockProfileId;
  readonly country: Country;
  /** Its language selects the content. */
  readonly locale: Locale;
  /** Changes replies of the mock back end, whose routes are there already. */
  readonly mockVyxApi?: (adapter: MockAdapter) => void;
};

const mockNonCustomer = (adapter: MockAdapter) => {
  adapter.onGet(tarnTestEndpoints.GET_ROLES).reply(replyWith({ roles: [] }));
  adapter.onGet(tarnTestEndpoints.USER_INFORMATION).reply(replyWith({ anonymisedId: '90059' }));
};

/** A country's first profile is the one that is chosen by country. */
export const mockProfiles: readonly MockProfile[] = [
  { id: MockProfileId.DEFAULT_DK, country: Country.DK, locale: Locale.DA_DK },
  {
    id: MockProfileId.NON_CUSTOMER_DK,
    country: Country.DK,
    locale: Locale.DA_DK,
    mockVyxApi: mockNonCustomer,
  },
  { id: MockProfileId.DEFAULT_SE, country: Country.SE, locale: Locale.SV_SE },
  { id: MockProfileId.DEFAULT_FO, country: Country.FO, locale: Locale.FO_FO },
  { id: MockProfileId.DEFAULT_NO, country: Country.NO, locale: Locale.NN_NO },
];
