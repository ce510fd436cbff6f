/*
 * Checks which Dynamic Yield id goes into the request headers and which one is in secure storage
 * afterwards. Each row stores the settings, runs the saga once and then reads the storage again.
 */
import { runSaga } from 'redux-saga';
import { StorageKey } from '~/base/storage/StorageKey';
import { getSecurely, storeSecurely } from '~/base/storage/secureDeviceStorage';
import { createTestDataContext } from '~/content/dataContext/testing/createTestDataContext';
import { getDynamicYieldHeaders } from './personalisationIdentity';

const customerUniqueKey = 'customer';

const getHeaders = (customer: string | undefined, dyId: string | undefined) => {
  const { api } = createTestDataContext();
  const personalisation = { enabled: true, dyId, dyjSessionId: 'session' };
  const context = createTestDataContext({ api: { ...api, personalisation } });
  // The selectors get a plain state with these two slices instead of a store, and the log action
  // that the saga puts ends in `dispatch`.
  const getState = () => ({
    appStatus: { customerUniqueKey: customer },
    dataContext: { context, contextLookup: {} },
  });
  return runSaga({ getState, dispatch: (action) => action }, getDynamicYieldHeaders).toPromise();
};

// After the name come the customer, the stored settings, the offered id, the expected header and
// the id expected in storage. In the third row the stored '0' wins over the offered '1'.
test.each([
  ['nobody is logged in', undefined, {}, '1', 'UNKNOWN', undefined],
  [
    'the device does not know the customer',
    customerUniqueKey,
    undefined,
    '1',
    'UNKNOWN',
    undefined,
  ],
  ['an id was given before', customerUniqueKey, { dynamicYieldId: '0' }, '1', '0', '0'],
  ['the first id arrives', customerUniqueKey, {}, '1', '1', '1'],
  ['the stored id is a slip', customerUniqueKey, { dynamicYieldId: 'undefined' }, '1', '1', '1'],
  ['there is no id', customerUniqueKey, {}, 'UNKNOWN', 'UNKNOWN', undefined],
])('when %s', async (_name, customer, settings, dyId, expectedId, expectedStoredId) => {
  await storeSecurely(StorageKey.CUSTOMER_SETTINGS, { [customerUniqueKey]: settings });
  expect(await getHeaders(customer, dyId)).toEqual({ _dyid: expectedId, _dyjsession: 'session' });
  const stored = await getSecurely<Record<string, { dynamicYieldId?: string }>>(
    StorageKey.CUSTOMER_SETTINGS,
  );
  // The header alone would also be '1' if the id were returned without being stored.
  expect(stored?.[customerUniqueKey]?.dynamicYieldId).toBe(expectedStoredId);
});
