import { IconMapN480, type IconN480Name } from './IconMapN480';
import { withIconMap } from './withIconMap';

const iconSize = { small: 60, medium: 96, large: 120 };

export const Icon480 = withIconMap(IconMapN480, iconSize, 'small');

export const iconCategory = {
  ICON_CATEGORY_NAME: 'Icon480',
  iconList: Object.keys(IconMapN480) as IconN480Name[],
  iconSize,
} as const;
