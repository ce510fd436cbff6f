/** The colour themes of screen areas. */
export const ColorTheme = {
  PRIME: 'Prime',
  DASHBOARD: 'Dashboard',
  INVESTMENT: 'Investment',
  FINANCIAL: 'Financial',
  PAYMENT: 'Payment',
  ACTION_CENTER: 'Action center',
  MUTED: 'Muted',
  WHITE: 'White',
  DARK: 'Dark',
} as const;
export type ColorTheme = (typeof ColorTheme)[keyof typeof ColorTheme];

export type SceneColorConfig = {
  readonly tabBarTheme: ColorTheme;
  readonly headerTheme: ColorTheme;
  readonly backgroundTheme: ColorTheme;
};
