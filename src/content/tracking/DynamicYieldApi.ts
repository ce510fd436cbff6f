import axios, { type AxiosInstance } from 'axios';
import { DEFAULT_REQUEST_TIMEOUT } from '~/api/client/DEFAULT_REQUEST_TIMEOUT';
import { createLogger } from '~/base/createLogger';
import type { PersonalisationEngagement } from '~/content/dataContext/PersonalisationEngagement';
import { withoutSecrets } from './serializeError';

const logger = createLogger('DynamicYieldApi');

const CollectionEndpoint = {
  PAGEVIEW: '/v2/collect/user/pageview',
  EVENT: '/v2/collect/user/event',
  ENGAGEMENT: '/v2/collect/user/engagement',
} as const;
type CollectionEndpoint = (typeof CollectionEndpoint)[keyof typeof CollectionEndpoint];

export const DynamicYieldPredefinedEvent = { LOGIN: 'login-v1' } as const;

export const DynamicYieldEngagementType = { CLICK: 'CLICK' } as const;

type DynamicYieldEvent = { name: string; properties: object };

/** Tells the personalisation service what the customer does. Nobody waits for its answers. */
export class DynamicYieldApi {
  readonly httpInstance: AxiosInstance;
  private readonly identity: object;

  constructor(apiKey: string, sessionId: string, baseUrl: string, userId: string) {
    this.identity = {
      session: { dy: sessionId },
      user: { dyid: userId, active_consent_accepted: true },
    };
    this.httpInstance = axios.create({
      baseURL: baseUrl,
      timeout: DEFAULT_REQUEST_TIMEOUT,
      headers: { 'DY-API-Key': apiKey, 'content-type': 'application/json' },
    });
  }

  trackPageview(location: string, data: object) {
    this.send(CollectionEndpoint.PAGEVIEW, {
      context: { page: { type: 'OTHER', location, data: [withoutSecrets(data)] } },
    });
  }

  trackEvent({ name, properties }: DynamicYieldEvent) {
    const event = { name, properties: withoutSecrets(properties) };
    this.send(CollectionEndpoint.EVENT, { events: [event] });
  }

  trackEngagement({
    trackingEvent: { decisionId, variationIds },
    ...properties
  }: {
    trackingEvent: PersonalisationEngagement;
  }) {
    this.send(CollectionEndpoint.ENGAGEMENT, {
      engagements: [
        { type: DynamicYieldEngagementType.CLICK, decisionId, variations: variationIds },
      ],
      properties: withoutSecrets(properties),
    });
  }

  private send(endpoint: CollectionEndpoint, content: object) {
    this.httpInstance
      .post(endpoint, { ...this.identity, ...content })
      .catch(() => logger.warn(`Unable to send to ${endpoint}`));
  }
}
