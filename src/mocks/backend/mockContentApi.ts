import { AxiosError, type AxiosInstance } from 'axios';
import { getAppVersionNoBuildNumber } from '~/base/config/deviceInfo';
import { SitecoreEndpoint } from '~/content/client/SitecoreApi';
import { dataContextMockHandler } from '~/mocks/dataContext/dataContextMockHandler';
import { CONTENT_PATCH_URL } from '~/mocks/dataContext/demoHosts';
import { PromotionOverlayMockDK } from '~/mocks/sceneRenderings/PromotionOverlayMock';
import type { MockReply, MockRequest } from './MockRequest';

/** Replaces one scene, as the bank does between two releases of its content. */
const contentPatch = {
  scenes: [
    {
      ...PromotionOverlayMockDK,
      contextModel: {
        ...PromotionOverlayMockDK.contextModel,
        textHeader: 'Dynamically served header text',
      },
    },
  ],
};

/**
 * Answers in place of the content service's network. With a language given, every request gets the
 * content of that language, and nothing patches it. The app never changes its content, which is
 * large: unlike the bank's replies it is no copy.
 */
export const mockContentApi = (client: AxiosInstance, language?: string): void => {
  const killSwitch = SitecoreEndpoint.KILL_SWITCH(getAppVersionNoBuildNumber());

  const answer = async ({ url, params }: MockRequest): Promise<MockReply> => {
    switch (url) {
      case killSwitch:
        return [200];
      case SitecoreEndpoint.DATA_CONTEXT:
        return dataContextMockHandler({ params: language ? { sc_lang: language } : params });
      case CONTENT_PATCH_URL:
        return language ? [404] : [200, contentPatch];
      default:
        return [404];
    }
  };

  client.defaults.adapter = async (config) => {
    const [status, data] = await answer(config);
    const response = { status, data, statusText: '', headers: {}, config };
    if (status !== 200) {
      throw new AxiosError(`No content at ${config.url}`, undefined, config, undefined, response);
    }
    return response;
  };
};
