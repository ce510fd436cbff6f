/*
 * Supplies the texts for scanning a giro slip, including the camera permission dialog and the scan
 * result dialog. FO and NO reuse the DK object, while SE is a separate object with its own title
 * and help text.
 */
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { unusedSections } from '~/mocks/sceneRenderings/kit/unusedSections';

/**
 * The cancel text of the result dialog means "scan again", not "leave".
 */
export const GiroScannerSceneMockDK: SceneRendering = {
  id: SceneType.GIRO_SCANNER,
  type: SceneType.GIRO_SCANNER,
  contextModel: {
    sceneTitle: 'Scan girokort',
    helpText: 'Placér girokortets kodelinje i rammen herunder',
    notSupportedText: 'Scanneren kræver iOS 13 eller nyere.',
    guideToSettingsDialogTitle: 'Tillad kamera',
    guideToSettingsDialogMessage:
      'Appen skal have lov til at bruge kameraet i telefonens indstillinger, før du kan scanne girokort.',
    guideToSettingsDialogCancelButtonTitle: 'Ikke nu',
    guideToSettingsDialogAcceptButtonTitle: 'Gå til indstillinger',
    scanResultDialogCancel: 'Scan igen',
    scanResultDialogConfirm: 'Anvend',
    scanResultDialogTitle: 'Scannet girokode',
  },
  ...unusedSections,
};
export const GiroScannerSceneMockFO = GiroScannerSceneMockDK;
export const GiroScannerSceneMockNO = GiroScannerSceneMockDK;

/**
 * The inner spread is needed because object spread is shallow: without it, contextModel would hold
 * just the two texts below and lose the dialog texts.
 */
export const GiroScannerSceneMockSE: SceneRendering = {
  ...GiroScannerSceneMockDK,
  contextModel: {
    ...GiroScannerSceneMockDK.contextModel,
    sceneTitle: 'Scan giro',
    helpText: 'Placér nummeret i rammen herunder',
  },
};
