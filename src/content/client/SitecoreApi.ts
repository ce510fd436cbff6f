import axios, { type AxiosInstance, type AxiosResponse } from 'axios';
import { DEFAULT_REQUEST_TIMEOUT } from '~/api/client/DEFAULT_REQUEST_TIMEOUT';
import { retryRequestInterceptor } from '~/api/client/retryRequestInterceptor';
import { setupLogInterceptor } from '~/api/client/setupLogInterceptor';
import { isHttpError, isHttpResponse } from '~/api/errors/httpErrors';
import { assertExists } from '~/base/assertExists';
import { createLogger } from '~/base/createLogger';
import { ApiError, ApiErrorCode } from '~/base/errors/errors';
import type { DataContext, PatchReference } from '~/content/dataContext/DataContext';
import { allSettled, SettledResponseStatus } from './allSettled';
import type { KillSwitchDocument, KillSwitchResult } from './KillSwitchDocument';
import { type DataContextPatch, executePatches, isJsonRecord } from './mergeDocuments';
import { patchPromotionOverlayScene } from './patchPromotionOverlayScene';

export const SITECORE_SCHEMA_VERSION = '1.0.5';

export const SitecoreEndpoint = {
  DATA_CONTEXT: '/system/appservice/app/static/v7',
  KILL_SWITCH: (appVersion: string) => `/system/appservice/app/killswitch/static/${appVersion}/`,
} as const;

type Headers = Readonly<Record<string, string>>;

type SitecoreApiConfig = { readonly appVersionNoBuildNumber: string };

type PatchOutcome =
  | { status: typeof SettledResponseStatus.FULFILLED; contextModel: DataContextPatch }
  | { status: typeof SettledResponseStatus.REJECTED; reason: string };

export type DataContextResult = {
  dataContext: DataContext;
  patchStatus:
    | { status: typeof SettledResponseStatus.FULFILLED }
    | { status: typeof SettledResponseStatus.REJECTED; error: Error };
};

export const getLanguageParams = (language: string) => ({ d: 'json', sc_lang: language });

/** The device decides what is fresh: no cache on the way may answer. */
const withoutCaching = (headers?: Headers) => ({
  ...headers,
  'Cache-Control': 'no-cache, no-store, must-revalidate',
});

/** Of what a bank has none, its content and its patches may leave out the list. */
const withEmptyLists = (content: DataContext): DataContext => ({
  ...content,
  features: content.features ?? [],
  products: content.products ?? [],
  labels: { ...content.labels, errors: content.labels?.errors ?? [] },
});

const isKillSwitchResponse = (response: unknown): response is AxiosResponse<KillSwitchDocument> =>
  isHttpResponse(response) && response.status === 410;

/** The connection to the bank's content service. */
export class SitecoreApi {
  readonly appVersionNoBuildNumber: string;
  readonly httpInstance: AxiosInstance;
  private readonly transport: unknown;

  constructor(
    baseURL: string,
    readonly config: SitecoreApiConfig,
  ) {
    const logger = createLogger('SitecoreApi');
    this.appVersionNoBuildNumber = config.appVersionNoBuildNumber;
    this.httpInstance = axios.create({ baseURL, timeout: DEFAULT_REQUEST_TIMEOUT });
    setupLogInterceptor(this.httpInstance, logger);
    retryRequestInterceptor({ httpInstance: this.httpInstance, logger });
    this.transport = this.httpInstance.defaults.adapter;
  }

  /** Demo mode answers in place of the network, by a transport of its own. */
  get isMocked() {
    return this.httpInstance.defaults.adapter !== this.transport;
  }

  async dataContext(
    payload: { readonly language: string; readonly schemaVersion: string },
    headers?: Headers,
  ): Promise<DataContextResult> {
    try {
      const { data } = await this.httpInstance.get<DataContext>(SitecoreEndpoint.DATA_CONTEXT, {
        params: {
          ...getLanguageParams(payload.language),
          schemaVersion: payload.schemaVersion,
        },
        headers: withoutCaching(headers),
      });
      assertExists(data.scenes);
      const outcomes = await this.fetchPatches(
        assertExists(data.versioning).patches ?? [],
        headers,
      );
      return applyOutcomes(data, outcomes);
    } catch (error) {
      throw new ApiError('Unable to fecth data context.', ApiErrorCode.DATA_CONTEXT_FAILED, error);
    }
  }

  /** Whether this version of the app may run. */
  async killSwitch(language: string): Promise<KillSwitchResult> {
    try {
      await this.httpInstance.get(SitecoreEndpoint.KILL_SWITCH(this.appVersionNoBuildNumber), {
        params: getLanguageParams(language),
        headers: withoutCaching(),
      });
      return { success: true };
    } catch (error) {
      const response = isHttpError(error) ? error.response : undefined;
      if (isKillSwitchResponse(response)) {
        return { success: false, error: response.data };
      }
      throw new ApiError(
        'Unknown error from killswitch service.',
        ApiErrorCode.KILL_SWITCH_FAILED,
        error,
      );
    }
  }

  async fetchPatches(
    references: readonly PatchReference[],
    headers?: Headers,
  ): Promise<PatchOutcome[]> {
    const responses = await allSettled(
      references.map(({ url }) =>
        this.httpInstance.get<unknown>(url, { headers: withoutCaching(headers) }),
      ),
    );
    return responses.map((response) => {
      if (response.status === SettledResponseStatus.REJECTED) {
        return { status: response.status, reason: 'Promise rejected' };
      }
      const { data } = response.value;
      return isJsonRecord(data)
        ? { status: response.status, contextModel: data as DataContextPatch }
        : { status: SettledResponseStatus.REJECTED, reason: 'Invalid response data' };
    });
  }
}

const applyOutcomes = (
  document: DataContext,
  outcomes: readonly PatchOutcome[],
): DataContextResult => {
  const patches: DataContextPatch[] = [];
  const reasons: string[] = [];
  for (const outcome of outcomes) {
    if (outcome.status === SettledResponseStatus.FULFILLED) {
      patches.push(outcome.contextModel);
    } else {
      reasons.push(outcome.reason);
    }
  }
  const dataContext = withEmptyLists(executePatches(document, patches));
  if (reasons.length > 0) {
    const error = new Error(reasons.join(' || '));
    return { dataContext, patchStatus: { status: SettledResponseStatus.REJECTED, error } };
  }
  return {
    dataContext: { ...dataContext, scenes: patchPromotionOverlayScene([...dataContext.scenes]) },
    patchStatus: { status: SettledResponseStatus.FULFILLED },
  };
};
