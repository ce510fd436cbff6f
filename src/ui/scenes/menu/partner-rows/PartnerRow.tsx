import { ListRowImage } from '~/ui/components/list-rows/ListRowImage';
import type { MenuItemConfig } from '../MenuItemConfig';
import { getImageConfig } from './getImageConfig';
import { getPartnerName } from './getPartnerName';

type Props = { item: MenuItemConfig; onPress?: () => unknown };

/** A row with the partner's logo. */
export const PartnerRow = ({ item, onPress }: Props) => {
  const imageConfig = getImageConfig(item.tarnMenuType);
  return imageConfig ? (
    <ListRowImage
      imageConfig={imageConfig}
      accessibilityLabel={getPartnerName(item)}
      iconName="arrowBox"
      stretchBorder
      onPress={onPress}
    />
  ) : null;
};
