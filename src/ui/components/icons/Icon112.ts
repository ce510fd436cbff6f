import { IconMapN112, type IconN112Name } from './IconMapN112';
import { withIconMap } from './withIconMap';

const iconSize = { small: 28 };

export const Icon112 = withIconMap(IconMapN112, iconSize, 'small');

export const iconCategory = {
  ICON_CATEGORY_NAME: 'Icon112',
  iconList: Object.keys(IconMapN112) as IconN112Name[],
  iconSize,
} as const;
