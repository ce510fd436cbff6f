import { useState } from 'react';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import type { ApiRequestCreator } from '~/api/requests/ApiRequest';
import { useDispatch } from '~/base/appStoreHooks';
import type { ErrorConfig, ErrorConfigFactory } from '~/core/errors/ErrorHandlerActions';
import { dispatchAndCatchError } from './putAndWait';

/** Sends a request from a screen. A failure is reported, kept in `error`, and thrown to the caller. */
export const useRequest = <Payload, Result>(
  createRequest: ApiRequestCreator<Payload, Result>,
  errorConfig?: ErrorConfig | ErrorConfigFactory,
  isLoadingAtFirst = false,
) => {
  const dispatch = useDispatch();
  const [loading, setLoading] = useState(isLoadingAtFirst);
  const [error, setError] = useState<unknown>();

  const request = async (
    payload: Payload,
    requestConfig?: RequestConfiguration,
  ): Promise<Result> => {
    setError(undefined);
    setLoading(true);
    try {
      const result = await dispatchAndCatchError(
        dispatch,
        createRequest,
        payload,
        errorConfig,
        requestConfig,
      );
      setLoading(false);
      return result;
    } catch (failure) {
      setError(failure);
      setLoading(false);
      throw failure;
    }
  };

  return { request, loading, error };
};
