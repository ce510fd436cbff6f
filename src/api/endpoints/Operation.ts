import type { Method } from 'axios';

/** The back-end services with a base path of their own. */
export type Service =
  | 'ebanking'
  | 'loans'
  | 'customerPreferences'
  | 'investmentUniverse'
  | 'messageSubscriptions'
  | 'cards'
  | 'communication'
  | 'einvoice'
  | 'users'
  | 'dueDiligence'
  | 'terms';

/** A field of the payload, or the name it is sent under with the field it comes from. */
type FieldSource = string | readonly [sentAs: string, field: string];

export type Selection =
  'payload' | readonly FieldSource[] | { readonly without: readonly string[] };

/** One call of the back end, as data: `VyxApi` has a method for each. */
export type Operation = {
  readonly verb: Uppercase<Method> & ('GET' | 'POST' | 'PUT' | 'DELETE' | 'PATCH');
  /** The name of the path in the endpoint maps. */
  readonly key: string;
  /** Whose base path stands before the path; without a service the path is whole. */
  readonly service?: Service;
  readonly path: string;
  /** The method's arguments; a payload and a request configuration when nothing is said. */
  readonly takes?: 'payload' | 'config' | 'value' | 'value, config' | 'nothing';
  /** The payload fields for the path's placeholders, in their order; `value` is a lone text. */
  readonly fill?: readonly string[];
  readonly query?: Selection;
  /** Sent in the query unless the payload says otherwise. */
  readonly queryDefaults?: Readonly<Record<string, unknown>>;
  readonly writeQuery?: (parameters: Readonly<Record<string, unknown>>) => string;
  readonly body?: Selection;
  /** Sent in the body whatever the payload says. */
  readonly bodyAlways?: Readonly<Record<string, unknown>>;
  /** The body is sent as the only member, of this name, of another record. */
  readonly bodyName?: string;
  /** Replaces the headers of the caller's request configuration. */
  readonly headers?: Readonly<Record<string, string>>;
  /** Who answers in the gateway's place. */
  readonly provider?: 'access' | 'signing';
  readonly cache?: 'timed' | 'untilCleared';
  readonly debounce?: true;
  readonly bustCache?: true;
  /** What comes back, if it is no record. */
  readonly answers?: 'list' | 'page';
  /** Somebody else deletes it too: a 404 says that this has happened. */
  readonly isDoneWhenGone?: true;
};
