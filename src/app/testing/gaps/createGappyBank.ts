import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import { isObject } from '~/base/helpers/values';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

/** Stands in a field's name for all rows of a list. */
const ROWS = '*';

const listFields = (value: unknown, place: readonly string[] = []): string[] => {
  if (Array.isArray(value)) {
    return value.flatMap((row) => listFields(row, [...place, ROWS]));
  }
  return isObject(value)
    ? Object.entries(value).flatMap(([name, member]) => [
        [...place, name].join('.'),
        ...listFields(member, [...place, name]),
      ])
    : [];
};

const setToNull = (value: unknown, [name = '', ...rest]: readonly string[]) => {
  if (Array.isArray(value)) {
    for (const row of value) {
      setToNull(row, rest);
    }
  } else if (isObject(value) && name in value) {
    const record = value as Record<string, unknown>;
    if (rest.length === 0) {
      record[name] = null;
    } else {
      setToNull(record[name], rest);
    }
  }
};

/** The demo's bank, which can be told to have null for some fields, or not to answer a request. */
export const createGappyBank = () => {
  const { api, httpInstance } = createMockedVyxApi();
  const transport = httpInstance.defaults.adapter as AxiosAdapter;
  const bank = {
    api,
    /** The fields of each request's answers. */
    fields: new Map<string, Set<string>>(),
    gap: undefined as { request: string; fields: readonly string[] } | undefined,
    silentAbout: undefined as string | undefined,
    callsInFlight: 0,
  };

  const answer = async (config: InternalAxiosRequestConfig & RequestConfiguration) => {
    const request = `${config.method} ${config.urlTemplate ?? config.url}`;
    if (request === bank.silentAbout) {
      throw new AxiosError('The bank is silent', 'ERR', config);
    }
    const response = await transport(config);
    const data = JSON.parse(JSON.stringify(response.data ?? null));
    const known = bank.fields.get(request) ?? [];
    bank.fields.set(request, new Set([...known, ...listFields(data)]));
    if (request === bank.gap?.request) {
      for (const field of bank.gap.fields) {
        setToNull(data, field.split('.'));
      }
    }
    return { ...response, data };
  };

  httpInstance.defaults.adapter = async (config) => {
    bank.callsInFlight += 1;
    try {
      return await answer(config as InternalAxiosRequestConfig & RequestConfiguration);
    } finally {
      bank.callsInFlight -= 1;
    }
  };
  return bank;
};

export type GappyBank = ReturnType<typeof createGappyBank>;
