import { loadingReducer } from '~/api/dormant/entities/loadingReducer';
import { uiLoadingReducer } from './loadingReducer';

const none = {};

// The two maps go by different rules.
test.each([
  ['transaction/FETCH', { transaction: true }, { transaction: true }],
  ['transaction/FETCH_FAILURE', { transaction: false }, { transaction: false }],
  ['transaction-details/PUSH', { 'transaction-details': false }, none],
  ['future-payment/SUCCESS', none, { 'future-payment': false }],
  ['dialog/ADD', none, { dialog: false }],
  ['vyx/accounts/FETCH', { 'vyx/accounts': true }, { vyx: true }],
  ['apiEnvironmentReducer/SET', { apiEnvironmentReducer: false }, { apiEnvironmentReducer: false }],
  ['readyReducer/SET_READY', none, none],
])('%s', (type, uiFlags, entityFlags) => {
  const busy = { other: true };
  expect(uiLoadingReducer(busy, { type })).toEqual({ ...busy, ...uiFlags });
  expect(loadingReducer(busy, { type })).toEqual({ ...busy, ...entityFlags });
});
