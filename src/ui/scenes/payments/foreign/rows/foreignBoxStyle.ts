import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Boxes stand out from the panels around them. */
export const getForeignBoxStyle = () =>
  ({
    colorPairBrandVariation: colorScheme.commonColors.payment,
    backgroundColorVariation: 'variation2',
  }) as const;
