import { type AxiosAdapter, AxiosError, type InternalAxiosRequestConfig } from 'axios';
import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import { isDecimalDescription } from '~/api/guards/moneyGuards';
import { isObject } from '~/base/helpers/values';
import { tarnTestEndpoints } from '~/mocks/backend/tarnTestEndpoints';
import { getOngoingDueDiligenceStatusResponse1Stub } from '~/mocks/stubs/dueDiligence/ongoingDueDiligence';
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

/** Of an answer with lists, the lists stay. */
const empty = (answer: unknown) =>
  Array.isArray(answer)
    ? []
    : Object.fromEntries(
        Object.entries(answer ?? {}).flatMap(([name, member]) =>
          Array.isArray(member) ? [[name, []]] : [],
        ),
      );

/** A field, and what the bank has there in place of its content. */
export type Gap = readonly [field: string, content: unknown];

/** An answer without anything in it. */
export const NOTHING: Gap = ['', null];

/** The demo's bank, which can be told to have gaps in an answer, or not to answer a request. */
export const createGappyBank = () => {
  const { api, adapter, httpInstance } = createMockedVyxApi();
  // Every time, and not only until the customer has answered.
  adapter
    .onGet(tarnTestEndpoints.GET_ONGOING_DUE_DILIGENCE_STATUS)
    .reply(200, getOngoingDueDiligenceStatusResponse1Stub());
  const transport = httpInstance.defaults.adapter as AxiosAdapter;
  const bank = {
    api,
    /** The fields of each request's answers, with an example of their content. */
    fields: new Map<string, Map<string, unknown>>(),
    gaps: undefined as { request: string; of: readonly Gap[] } | undefined,
    silentAbout: undefined as string | undefined,
    callsInFlight: 0,
    /** Gives an answer with the gaps that it has now. */
    leaveOut: (request: string, answer: unknown) => {
      const data = JSON.parse(JSON.stringify(answer ?? null));
      const known = bank.fields.get(request) ?? [];
      bank.fields.set(request, new Map([...known, ...listFields(data)]));
      if (request === bank.gaps?.request) {
        if (bank.gaps.of.includes(NOTHING)) {
          return empty(data);
        }
        for (const [field, content] of bank.gaps.of) {
          replace(data, field.split('.'), content);
        }
      }
      return data;
    },
    send: async (config: InternalAxiosRequestConfig & RequestConfiguration) => {
      const request = `${config.method} ${config.urlTemplate ?? config.url}`;
      if (request === bank.silentAbout) {
        throw new AxiosError('The bank is silent', 'ERR', config);
      }
      bank.callsInFlight += 1;
      try {
        const response = await transport(config);
        return { ...response, data: bank.leaveOut(request, response.data) };
      } finally {
        bank.callsInFlight -= 1;
      }
    },
  };
  httpInstance.defaults.adapter = bank.send;
  return bank;
};

export type GappyBank = ReturnType<typeof createGappyBank>;
