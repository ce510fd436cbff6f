import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import { isDecimalDescription } from '~/api/guards/moneyGuards';
import { isObject } from '~/base/helpers/values';
import { createMockedVyxApi } from '~/mocks/testing/createMockedVyxApi';

/** Stands in a field's name for all rows of a list. */
const ROWS = '*';

/** With what each field holds. A figure comes whole or not at all. */
const listFields = (value: unknown, place: readonly string[] = []): [string, unknown][] => {
  if (Array.isArray(value)) {
    return value.flatMap((row) => listFields(row, [...place, ROWS]));
  }
  return isObject(value) && !isDecimalDescription(value)
    ? Object.entries(value).flatMap(([name, member]) => [
        [[...place, name].join('.'), member] as [string, unknown],
        ...listFields(member, [...place, name]),
      ])
    : [];
};

const replace = (value: unknown, [name = '', ...rest]: readonly string[], content: unknown) => {
  if (Array.isArray(value)) {
    for (const row of value) {
      replace(row, rest, content);
    }
  } else if (isObject(value) && name in value) {
    const record = value as Record<string, unknown>;
    if (rest.length === 0) {
      record[name] = content;
    } else {
      replace(record[name], rest, content);
    }
  }
};

/** A field, and what the bank has there in place of its content. */
export type Gap = readonly [field: string, content: unknown];

/** The demo's bank, which can be told to have gaps in an answer, or not to answer a request. */
export const createGappyBank = () => {
  const { api, httpInstance } = createMockedVyxApi();
  const transport = httpInstance.defaults.adapter as AxiosAdapter;
  const bank = {
    api,
    /** The fields of each request's answers, with an example of their content. */
    fields: new Map<string, Map<string, unknown>>(),
    gaps: undefined as { request: string; of: readonly Gap[] } | undefined,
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
    bank.fields.set(request, new Map([...known, ...listFields(data)]));
    if (request === bank.gaps?.request) {
      for (const [field, content] of bank.gaps.of) {
        replace(data, field.split('.'), content);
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
