import type { ReactElement } from 'react';

/** What an overlay calls for. */
export type MarketingOverlayCta = {
  buttonText: string;
  onPressHandler: () => void;
  testID?: string;
};

export const isMarketingOverlayCta = (
  cta: MarketingOverlayCta | ReactElement | undefined,
): cta is MarketingOverlayCta => !!cta && 'buttonText' in cta;
