import { SceneType } from '~/content/dataContext/SceneType';
import { ColorTheme, type SceneColorConfig } from './ColorTheme';
import type { SceneConfig } from './SceneConfig';

const inOneColor = (theme: ColorTheme): SceneColorConfig => ({
  tabBarTheme: theme,
  headerTheme: theme,
  backgroundTheme: theme,
});

export const mutedColorTheme = inOneColor(ColorTheme.MUTED);
export const whiteColorTheme = inOneColor(ColorTheme.WHITE);
export const primeColorTheme = inOneColor(ColorTheme.PRIME);
export const investmentColorTheme = inOneColor(ColorTheme.INVESTMENT);
export const dashboardColorTheme = inOneColor(ColorTheme.DASHBOARD);
export const actionCenterColorTheme = inOneColor(ColorTheme.ACTION_CENTER);
export const paymentColorTheme = inOneColor(ColorTheme.PAYMENT);
export const financialColorTheme: SceneColorConfig = {
  ...inOneColor(ColorTheme.FINANCIAL),
  tabBarTheme: ColorTheme.MUTED,
};
export const darkColorTheme = inOneColor(ColorTheme.DARK);

/** The scenes on which the main tab bar is not muted by default. */
export const defaultSceneConfigN5: Readonly<
  Record<string, Pick<SceneConfig, 'sceneColorConfig'> | undefined>
> = {
  [SceneType.HOME]: { sceneColorConfig: dashboardColorTheme },
  [SceneType.FINANCIAL_OVERVIEW]: { sceneColorConfig: financialColorTheme },
};
