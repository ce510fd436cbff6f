import { createAction } from '~/base/createAction';
import type { PersonalisationEngagement } from '~/content/dataContext/PersonalisationEngagement';

export const TrackingLogLevel = {
  LOG: 'log',
  DEBUG: 'debug',
  WARN: 'warn',
} as const;
export type TrackingLogLevel = (typeof TrackingLogLevel)[keyof typeof TrackingLogLevel];

type CustomProperties = Record<string, unknown>;

export type TrackingLogPayload = {
  category: string;
  logLevel: TrackingLogLevel;
  message?: string;
};

export type AnalyticsPayload = { event: string; customProperties?: CustomProperties };

const STARTUP = 'trackingSaga/STARTUP';
const LOGIN = 'trackingSaga/LOGIN';
const LOGOUT = 'trackingSaga/LOGOUT';
const NAVIGATE = 'trackingSaga/NAVIGATE';
const ERROR = 'trackingSaga/ERROR';
const CRASH = 'trackingSaga/CRASH';
const TRANSFER_SUCCESS = 'trackingSaga/TRANSFER_SUCCESS';
const CREATE_TINK_CREDENTIAL = 'trackingSaga/CREATE_TINK_CREDENTIAL';
const TOGGLE_RECONCILIATION = 'trackingSaga/TOGGLE_RECONCILIATION';
const ENGAGEMENT = 'trackingSaga/ENGAGEMENT';
const TAP_CTA = 'trackingSaga/TAP_CTA';
const LOG = 'trackingSaga/LOG';
const LOG_ANALYTICS = 'trackingSaga/LOG_ANALYTICS';

export const TrackingActions = {
  STARTUP,
  LOGIN,
  LOGOUT,
  NAVIGATE,
  ERROR,
  CRASH,
  TRANSFER_SUCCESS,
  CREATE_TINK_CREDENTIAL,
  TOGGLE_RECONCILIATION,
  ENGAGEMENT,
  TAP_CTA,
  LOG,
  LOG_ANALYTICS,
  startup: () => createAction(STARTUP),
  login: () => createAction(LOGIN),
  logout: () => createAction(LOGOUT),
  navigate: (scene: string) => createAction(NAVIGATE, { scene }),
  error: (error: unknown) => createAction(ERROR, { error }),
  crash: (report: string) => createAction(CRASH, { report }),
  transferSuccess: () => createAction(TRANSFER_SUCCESS),
  createTinkCredential: (credential: object) =>
    createAction(CREATE_TINK_CREDENTIAL, { credential }),
  toggleReconciliation: (value: boolean) => createAction(TOGGLE_RECONCILIATION, { value }),
  engagement: (trackingEvent: PersonalisationEngagement) =>
    createAction(ENGAGEMENT, { trackingEvent }),
  tapCta: (ctaName: string) => createAction(TAP_CTA, { ctaName }),
  log: (payload: TrackingLogPayload, customProperties?: CustomProperties) =>
    createAction(LOG, { payload, customProperties }),
  logAnalytics: (payload: AnalyticsPayload) => createAction(LOG_ANALYTICS, { payload }),
} as const;

type ActionCreators = Extract<
  (typeof TrackingActions)[keyof typeof TrackingActions],
  (...args: never[]) => unknown
>;
export type TrackingAction = ReturnType<ActionCreators>;

export const isTrackingAction = (action: { type?: unknown }): action is TrackingAction =>
  typeof action.type === 'string' && action.type.startsWith('trackingSaga/');
