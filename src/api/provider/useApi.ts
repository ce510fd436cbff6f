import { useContext } from 'react';
import type { VyxApi } from '~/api/client/VyxApi';
import { assertIsDefined } from '~/base/errors/errors';
import { ApiContext } from './ApiContext';

/** The back-end client, for the query and mutation accessors of the screens. */
export const useApi = (): VyxApi => {
  const api = useContext(ApiContext);
  assertIsDefined(api, 'Expected API Context');
  return api;
};
