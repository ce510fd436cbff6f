import axios, { AxiosError, type AxiosInstance } from 'axios';
import { GlobalErrorCode } from '~/api/errors/GlobalErrorCode';
import { isHttpError } from '~/api/errors/httpErrors';
import { networkState } from '~/platform/networkState/networkState';

/** Milliseconds. Without a connection a call fails at once; one that took longer may have found one meanwhile. */
const LONGEST_OFFLINE_CALL = 1000;

/**
 * Tells what never left the device from what may have reached the bank: whoever pays in a tunnel keeps the
 * form, and can send it again.
 */
export const setupOfflineCheck = (httpInstance: AxiosInstance): void => {
  const transport = axios.getAdapter(httpInstance.defaults.adapter);

  httpInstance.defaults.adapter = async (config) => {
    const wasConnected = await networkState.isConnected();
    const start = Date.now();
    try {
      return await transport(config);
    } catch (error) {
      const isLost = isHttpError(error) && error.code === AxiosError.ERR_NETWORK;
      const isAtOnce = Date.now() - start < LONGEST_OFFLINE_CALL;
      if (isLost && isAtOnce && !wasConnected && !(await networkState.isConnected())) {
        error.code = GlobalErrorCode.OFFLINE;
      }
      throw error;
    }
  };
};
