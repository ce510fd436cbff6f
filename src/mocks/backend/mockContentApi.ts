import type MockAdapter from 'axios-mock-adapter';
import { getAppVersionNoBuildNumber } from '~/app/config/deviceInfo';
import { SitecoreEndpoint } from '~/content/client/SitecoreApi';
import { dataContextMockHandler } from '~/mocks/dataContext/dataContextMockHandler';
import { CONTENT_PATCH_URL } from '~/mocks/dataContext/demoHosts';
import { PromotionOverlayMockDK } from '~/mocks/sceneRenderings/PromotionOverlayMock';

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
 * Lets the adapter answer as the content service. With a language given, every request gets the
 * content of that language, and nothing patches it.
 */
export const mockContentApi = (adapter: MockAdapter, language?: string): void => {
  adapter.onGet(SitecoreEndpoint.KILL_SWITCH(getAppVersionNoBuildNumber())).reply(200);
  const content = adapter.onGet(SitecoreEndpoint.DATA_CONTEXT);
  if (language) {
    content.reply(() => dataContextMockHandler({ params: { sc_lang: language } }));
    return;
  }
  content.reply(dataContextMockHandler);
  adapter.onGet(CONTENT_PATCH_URL).reply(200, contentPatch);
};
