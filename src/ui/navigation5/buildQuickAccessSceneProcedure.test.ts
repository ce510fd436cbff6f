/*
 * Checks the order and content of the quick-access list, before and after extensions are
 * registered. The registry is shared, so the fixed list has to be taken first.
 */
import { SceneType } from '~/content/dataContext/SceneType';
import { ExtensionType, type SceneExtension } from '~/core/extensions/Extension';
import { lookupExtension, registerExtension } from '~/core/extensions/extensionRegistry';
import { buildQuickAccessSceneProcedure } from './buildQuickAccessSceneProcedure';

const scene = (sceneType: string, displayQuickAccess?: boolean): SceneExtension => ({
  sceneType,
  // Never drawn here; the list is made from the name and the flag.
  scene: () => null,
  displayQuickAccess,
});

it('lists the scenes of the first navigation extension behind the fixed ones', () => {
  const fixed = buildQuickAccessSceneProcedure();
  expect(fixed).toHaveLength(11);
  expect(lookupExtension(ExtensionType.Navigation)).toBeUndefined();

  // An extension of another type stands in front, so the lookup has to go by type and not by
  // position.
  registerExtension({ type: ExtensionType.TreatAllUsersAlike, enable: true });
  registerExtension({
    type: ExtensionType.Navigation,
    mainNavigation: {
      N5ExtensionTab: {
        config: {
          rootPath: 'shop',
          rootScene: scene('Shop', true),
          scenes: [scene('ShopItem'), scene(SceneType.MARKET_DETAILS, true)],
          overlayScenes: [scene('ShopOverlay', true)],
        },
      },
      N5MenuTab: [
        { title: 'Link', icon: 'link', config: { type: 'inAppLink', path: 'shop' } },
        {
          title: 'Orders',
          icon: 'cart',
          config: { type: 'scene', rootScene: scene('Orders'), scenes: [scene('Order', true)] },
        },
      ],
      N5HomeTab: [scene('HomeExtra', true)],
      N5ActionCenterTab: [scene('ActionExtra', false)],
    },
  });
  // A second navigation extension, empty: if it won, the extension scenes below would be missing.
  registerExtension({ type: ExtensionType.Navigation, mainNavigation: {} });

  // MARKET_DETAILS appears twice, as false among the fixed ones and as true here, since duplicates
  // are kept. The overlay scene and the in-app link are left out.
  expect(buildQuickAccessSceneProcedure()).toEqual([
    ...fixed,
    ['Shop', true],
    ['ShopItem', undefined],
    [SceneType.MARKET_DETAILS, true],
    ['ActionExtra', false],
    ['HomeExtra', true],
    ['Orders', undefined],
    ['Order', true],
  ]);
});
