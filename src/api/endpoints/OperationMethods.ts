import type { RequestConfiguration } from '~/api/client/RequestConfiguration';
import type { UrlValue } from '~/api/client/urls';
import type { Operation } from './Operation';
import type { OperationTypes } from './OperationTypes';
import type { Operations } from './operations';

/** What the operation's row tells about its payload, until `OperationTypes` says more. */
type UntypedPayload<O extends Operation> = (O extends { fill: readonly (infer Field)[] }
  ? Readonly<Record<Field & string, UrlValue>>
  : unknown) &
  (O extends { query: Operation['query'] } | { body: Operation['body'] }
    ? Readonly<Record<string, unknown>>
    : unknown);

type Payload<Name, O extends Operation> = Name extends keyof OperationTypes
  ? OperationTypes[Name] extends { payload: infer Typed }
    ? Typed
    : UntypedPayload<O>
  : UntypedPayload<O>;

type Answer<Name> = Name extends keyof OperationTypes
  ? OperationTypes[Name] extends { answer: infer Typed }
    ? Typed
    : unknown
  : unknown;

/** Where the row itself has content to send, the payload may be left out. */
type PayloadArgument<Name, O extends Operation> = O extends
  | { bodyAlways: object }
  | { queryDefaults: object }
  ? [payload?: Payload<Name, O>]
  : [payload: Payload<Name, O>];

type Arguments<Name, O extends Operation> = O extends { takes: infer Takes }
  ? Takes extends 'nothing'
    ? []
    : Takes extends 'config'
      ? [config?: RequestConfiguration]
      : Takes extends 'value'
        ? [value: string]
        : Takes extends 'value, config'
          ? [value: string | undefined, config?: RequestConfiguration]
          : PayloadArgument<Name, O>
  : [...PayloadArgument<Name, O>, config?: RequestConfiguration];

export type OperationMethod<Name extends keyof Operations> = <T = Answer<Name>>(
  ...args: Arguments<Name, Operations[Name]>
) => Promise<T>;

/**
 * The methods that `VyxApi` has from the operation tables. A caller names the answer's type itself
 * (`api.listCards<CardList>(…)`) where `OperationTypes` has none yet.
 */
export type OperationMethods<Except extends keyof Operations> = {
  [Name in Exclude<keyof Operations, Except>]: OperationMethod<Name>;
};
