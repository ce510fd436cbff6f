import type {
  CreateCustomerPreferencesPayload,
  CustomerPreference,
  ListCustomerPreferencesResponse,
  UpdateCustomerPreferencesPayload,
} from '~/api/types/customerPreferences';
import { toDateTimeString } from '~/base/helpers/dates';
import type { MockReply, MockRequest } from '~/mocks/backend/MockRequest';

/** Grows and changes with the customer's choices, and outlives a logout. */
export const customerPreferencesList: CustomerPreference[] = [];

export const listCustomerPreferencesResponse: ListCustomerPreferencesResponse = {
  listCustomerPreferencesResponse: {
    responseHeader: { requestId: '09d48612-b614-4619-91d4-470173ad4058', responseCode: 0 },
    customerPreferencesList,
  },
};

const responseHeader = { requestId: 'foo', responseCode: 0 };

export const createCustomerPreferences = ({ data }: MockRequest): MockReply => {
  const { createCustomerPreferencesRequest }: Record<string, CreateCustomerPreferencesPayload> =
    JSON.parse(String(data));
  const { name, value } = createCustomerPreferencesRequest!.customerPreferences;
  customerPreferencesList.push({
    id: Date.now().toString(16),
    effectiveDate: toDateTimeString(Date.now()),
    name,
    value,
  });
  return [200, { createCustomerPreferencesResponse: { responseHeader } }];
};

export const updateCustomerPreferences = ({ data }: MockRequest): MockReply => {
  const { updateCustomerPreferencesRequest }: Record<string, UpdateCustomerPreferencesPayload> =
    JSON.parse(String(data));
  const { id, value } = updateCustomerPreferencesRequest!.customerPreferences;
  const index = customerPreferencesList.findIndex((preference) => preference.id === id);
  const preference = customerPreferencesList[index];
  if (preference) {
    customerPreferencesList[index] = { ...preference, value };
  }
  return [200, { updateCustomerPreferencesResponse: { responseHeader } }];
};
