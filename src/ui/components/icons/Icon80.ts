import { IconMapN80, type IconN80Name } from './IconMapN80';
import { withIconMap } from './withIconMap';

const iconSize = { small: 20 };

export const Icon80 = withIconMap(IconMapN80, iconSize, 'small');

export const iconCategory = {
  ICON_CATEGORY_NAME: 'Icon80',
  iconList: Object.keys(IconMapN80) as IconN80Name[],
  iconSize,
} as const;
