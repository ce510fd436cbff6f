import type { ColorPair } from '~/ui/components/theme/colorPairs';

/** One of the shades that a colour pair may have of its background. */
export type BackgroundVariation = 'color' | 'variation1' | 'variation2' | 'variation3';

export const getBackgroundColor = (
  colorPair: ColorPair | undefined,
  variation: BackgroundVariation = 'color',
): string | undefined => {
  const background: Partial<Record<BackgroundVariation, string>> | undefined = colorPair?.bg;
  return background?.[variation] ?? background?.color;
};
