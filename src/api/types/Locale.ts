export const Locale = {
  DA_DK: 'da-DK',
  EN_US: 'en-US',
  FO_FO: 'fo-FO',
  KL_GL: 'kl-GL',
  NB_NO: 'nb-NO',
  NN_NO: 'nn-NO',
  SV_SE: 'sv-SE',
} as const;
export type Locale = (typeof Locale)[keyof typeof Locale];

/** The language as the content service and the back end name it. */
export const getLanguageCode = (locale: Locale): string => locale.slice(0, 2);
