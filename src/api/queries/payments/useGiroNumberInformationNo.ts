/*
 * Validates a Norwegian giro number and turns the back end's answer into a validation action, with
 * the holder's name if there is one. The hook and the fetch function share options and cache
 * entries. One kind of error counts as an answer; others reach the caller.
 */
import { type QueryKey, useQuery } from '@tanstack/react-query';
import type { VyxApi } from '~/api/client/VyxApi';
import { VyxApiError } from '~/api/errors/VyxApiError';
import { getVyxApi } from '~/api/provider/getVyxApi';
import { useApi } from '~/api/provider/useApi';
import type { QueryAccessorOptions } from '~/api/queries/QueryAccessorOptions';
import {
  NOGiroValidationAction,
  type NOGiroValidationResult,
  type ValidateNorwegianAccountNumberPayload,
} from '~/api/types/giro';
import { assertExists } from '~/base/assertExists';

const { KID_REQUIRED, KID_NOT_REQUIRED, CUSTOMER_NOT_IN_KID_TABLE } = NOGiroValidationAction;

export const giroNumberInformationNoQueryCategory = 'giroNumberInformationNo';

export const getGiroNumberInformationNoQueryKey = (
  payload?: ValidateNorwegianAccountNumberPayload,
): QueryKey => [giroNumberInformationNoQueryCategory, payload];

const validateGiroNumber = async (
  { accountNumber }: ValidateNorwegianAccountNumberPayload,
  api: VyxApi,
): Promise<NOGiroValidationResult> => {
  try {
    const answer = await api.validateNorwegianAccountNumber({ accountNumber });
    const { name, isKidRequired } =
      answer.validateNorwegianAccountNumberResponse.accountNumberInformation;
    // A flag that is missing counts as false: just an explicit true makes the KID required.
    return {
      accountNumber,
      validationAction: isKidRequired === true ? KID_REQUIRED : KID_NOT_REQUIRED,
      accountNumberInformationName: name,
    };
  } catch (error) {
    // Status 400 becomes a result without a name. As data it is cached and not retried, unlike an
    // error.
    if (error instanceof VyxApiError && error.statusCode === 400) {
      return { accountNumber, validationAction: CUSTOMER_NOT_IN_KID_TABLE };
    }
    throw error;
  }
};

/**
 * There is no `enabled` here: the hook adds it after the caller's options, so they can't switch
 * the query on without a payload.
 */
export const getGiroNumberInformationNoQueryOptions = (
  payload: ValidateNorwegianAccountNumberPayload | undefined,
  api: VyxApi,
) => ({
  queryKey: getGiroNumberInformationNoQueryKey(payload),
  queryFn: () => validateGiroNumber(assertExists(payload, 'Expected a giro number'), api),
});

/** Whom a Norwegian giro number belongs to, and whether payments to it need a KID. */
export const useGiroNumberInformationNo = (
  payload?: ValidateNorwegianAccountNumberPayload,
  options?: QueryAccessorOptions<NOGiroValidationResult>,
) =>
  useQuery({
    ...getGiroNumberInformationNoQueryOptions(payload, useApi()),
    ...options,
    enabled: payload !== undefined,
  });

export const fetchGiroNumberInformationNoQuery = (
  payload: ValidateNorwegianAccountNumberPayload,
): Promise<NOGiroValidationResult> => {
  const { api, queryClient } = getVyxApi();
  return queryClient.fetchQuery(getGiroNumberInformationNoQueryOptions(payload, api));
};
