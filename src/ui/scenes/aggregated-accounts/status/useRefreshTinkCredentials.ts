import { useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { tinkCreateCredentialsSelector } from '~/api/entities/tinkCreateCredentialsReducer';
import { TinkCredentialStatusError } from '~/api/errors/TinkCredentialStatusError';
import { TinkCredentialsSagaActions } from '~/api/requests/aggregatedAccounts/TinkCredentialsSagaActions';
import type { TinkCredential } from '~/api/types/tink';
import {
  NAVIGATE_BACK_ERROR_CONFIG,
  NO_ACTION_ERROR_CONFIG,
  SUPPRESS_ERROR_CONFIG,
} from '~/core/errors/errorConfigs';
import { useIsSceneOpen } from '~/core/navigation/useIsSceneOpen';
import { useRequest } from '~/core/requests/useRequest';

/** Reads the accounts of a connection anew, once for each visit, and tells how far that is. */
export const useRefreshTinkCredentials = (credential: TinkCredential) => {
  const isOpen = useIsSceneOpen();
  // A failed state has a view of its own; without any state there is nothing to see here.
  const getErrorConfig = (error: unknown) => {
    if (error instanceof TinkCredentialStatusError) {
      return SUPPRESS_ERROR_CONFIG;
    }
    return isOpen() ? NAVIGATE_BACK_ERROR_CONFIG : NO_ACTION_ERROR_CONFIG;
  };
  const { request } = useRequest(TinkCredentialsSagaActions.refreshTinkCredentials, getErrorConfig);
  const isSent = useRef(false);
  useEffect(() => {
    if (!isSent.current) {
      isSent.current = true;
      request(credential).catch(() => undefined);
    }
  });
  return useSelector(tinkCreateCredentialsSelector.current);
};
