import { BrandFontsManager } from '~/ui/components/text/fonts';
import { brandConfig } from '~/ui/components/theme/brandConfig';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** `?colors=brand` shows the bank's colours and font in place of those for development. */
export const chooseColors = () => {
  if (new URLSearchParams(location.search).get('colors') === 'brand') {
    colorScheme.updateColorConfig(brandConfig.colorConfig);
    BrandFontsManager.getInstance().updateBrandFont(brandConfig.fontConfig.brandFont);
  }
};
