import { cleanup, fireEvent, screen, waitFor } from '@testing-library/react';
import { openMainArea } from '~/app/testing/openMainArea';
import { StorageKey } from '~/base/storage/StorageKey';
import {
  getSecurely,
  secureDeviceStorage,
  storeSecurely,
} from '~/base/storage/secureDeviceStorage';
import type { PromotionOverlayModel } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { AppArea } from '~/core/appStatus/AppArea';
import { AppStatusActions } from '~/core/appStatus/AppStatusActions';
import { dataContextMockDK } from '~/mocks/dataContext/dataContextMockDK';
import {
  MarketingOverlayActions,
  MarketingOverlayType,
} from '~/ui/scenes/home/shared/MarketingOverlayActions';
import {
  MarketingOverlayReducerActions,
  marketingOverlaySelector,
} from '~/ui/scenes/home/shared/marketingOverlayReducer';
import marketingOverlaySaga from '~/ui/scenes/home/shared/marketingOverlaySaga';

const { SITECORE_PROMOTION, APPLE_PAY } = MarketingOverlayType;

const open = async (promotion: Partial<PromotionOverlayModel> = {}) => {
  const app = await openMainArea({
    dataContext: {
      ...dataContextMockDK,
      scenes: dataContextMockDK.scenes.map((scene) =>
        scene.type === SceneType.PROMOTION_OVERLAY
          ? { ...scene, contextModel: { ...scene.contextModel, ...promotion } }
          : scene,
      ),
    },
    routines: [marketingOverlaySaga],
  });
  const request = (id: string, type: MarketingOverlayType = SITECORE_PROMOTION) =>
    app.send(MarketingOverlayActions.showRequest(type, id));
  const isVisible = () => marketingOverlaySelector.visible(app.store.getState());
  return { ...app, request, isVisible };
};

const findOverlay = () => screen.findByTestId(SceneType.PROMOTION_OVERLAY);
const queryOverlay = () => screen.queryByTestId(SceneType.PROMOTION_OVERLAY);
const getSeenIds = () => getSecurely(StorageKey.MARKETING_OVERLAY);

beforeEach(() => storeSecurely(StorageKey.MARKETING_OVERLAY, ['earlier']));
afterEach(cleanup);

test('a promotion that the customer has closed never comes back', async () => {
  const { request, isVisible } = await open();
  await request('earlier');
  expect(isVisible()).toBe(false);

  await request('spring');
  await findOverlay();
  await request('summer');
  fireEvent.click(screen.getByTestId('closeOverlayButton'));
  await waitFor(() => expect(queryOverlay()).toBeNull());
  expect(await getSeenIds()).toEqual(['earlier', 'spring']);

  await request('spring');
  expect(isVisible()).toBe(false);
  await request('summer');
  await findOverlay();
});

test('a promotion that is switched off makes way for others', async () => {
  const { request, isVisible } = await open({ show: false });
  await request('spring');
  await waitFor(() => expect(isVisible()).toBe(false));
  expect(queryOverlay()).toBeNull();
  expect(await getSeenIds()).toEqual(['earlier']);
});

test('an overlay that nothing draws does not block the others', async () => {
  const { request } = await open();
  await request('wallet', APPLE_PAY);
  await request('spring');
  await findOverlay();
});

test('an overlay that was never drawn blocks none after the next login', async () => {
  const { send, request } = await open();
  await send(MarketingOverlayReducerActions.setVisible(true));
  await send(AppStatusActions.changeArea(AppArea.MAIN));
  await request('spring');
  await findOverlay();
});

test('a list of closed promotions that cannot be read stops nothing', async () => {
  const { request } = await open();
  await secureDeviceStorage.storeSecurely(StorageKey.MARKETING_OVERLAY, 7);
  await request('spring');
  await storeSecurely(StorageKey.MARKETING_OVERLAY, null);
  await request('spring');
  await findOverlay();
});

test.each([
  ['with tracking', { event: 'Tap' }, 'DynamicYieldContent'],
  ['without tracking', undefined, 'WebContent'],
])('the page of a promotion %s', async (_, tracking, type) => {
  const { request, actions } = await open({ tracking: tracking as never, linkUrl: 'https://a.b' });
  await request('spring');
  await findOverlay();
  actions.length = 0;
  fireEvent.click(screen.getByTestId('promotionOverlayCTAButton'));
  await waitFor(() =>
    expect(actions).toContainEqual(
      expect.objectContaining({
        config: expect.objectContaining({
          payload: expect.objectContaining({ config: { type, uri: 'https://a.b' } }),
        }),
      }),
    ),
  );
  expect(await getSeenIds()).toEqual(['earlier', 'spring']);
  expect(queryOverlay()).not.toBeNull();
});
