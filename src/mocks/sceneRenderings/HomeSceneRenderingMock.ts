/*
 * Supplies the home scene's labels for shortcuts, notifications and quick links, together with the
 * list of modules. The modules come from a separate array whose entries are told apart by their
 * type field.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';
import { ModulesMock } from './ModulesMock';

/**
 * The modules array is attached by reference, so a change to it shows here too. The shortcuts
 * header and the alert title share one wording under two keys.
 */
export const HomeSceneRenderingMockDK: SceneRendering = {
  id: SceneType.HOME,
  type: SceneType.HOME,
  contextModel: {
    moduleAccountsShowAllButtonTitle: 'Vis alle',
    notificationClearAllButton: 'Ryd alle',
    dashboardModuleLatestActivityHeader: 'Genveje',
    quickLinkScanPayLabel: 'Scan & betal',
    modules: ModulesMock,
    noShortcutsAlertMessage:
      'Dine betalinger og overførsler bliver automatisk føjet til genvejene.',
    noShortcutsAlertTitle: 'Genveje',
    noShortcutsLabel: 'Du har ingen genveje endnu',
    quickLinkReceiversLabel: 'Gemte modtagere',
    quickLinkReceiversTitle: 'Modtagere',
    quickLinkScanPayTitle: 'Kamera',
  },
  ...unusedSections,
};
export const HomeSceneRenderingMockFO = HomeSceneRenderingMockDK;
export const HomeSceneRenderingMockNO = HomeSceneRenderingMockDK;
export const HomeSceneRenderingMockSE = HomeSceneRenderingMockDK;
