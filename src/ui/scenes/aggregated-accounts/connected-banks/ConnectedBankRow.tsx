import type { TinkAccountHolder } from '~/api/types/accountHolders';
import { ListRowTouchIcon } from '~/ui/components/list-rows/ListRowTouchIcon';

type Props = { accountHolder: TinkAccountHolder; onMenuPress: () => unknown };

/** The whole row opens the menu: the dots alone are small for a finger. */
export const ConnectedBankRow = ({
  accountHolder: { name, associatedProvider },
  onMenuPress,
}: Props) => (
  <ListRowTouchIcon
    title={name}
    titleBadge
    titleBadgeUrl={associatedProvider?.images && { uri: associatedProvider.images.icon }}
    iconName="threeDotsVertical"
    onPress={onMenuPress}
  />
);
