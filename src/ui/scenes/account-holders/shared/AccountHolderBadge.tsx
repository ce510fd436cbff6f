import { AccountHolderType } from '~/api/types/enums';
import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeInitials } from '~/ui/components/badges/BadgeInitials';
import type { BadgeSize } from '~/ui/components/badges/badgeSizes';
import { getInitialsForName } from '~/ui/components/badges/getInitialsForName';
import { colorScheme } from '~/ui/components/theme/colorScheme';

type Props = {
  holder: { readonly type: AccountHolderType; readonly name: string };
  size?: BadgeSize;
  active?: boolean;
};

/** A private customer has a picture, a company its initials. */
export const AccountHolderBadge = ({ holder, size, active }: Props) => {
  const { bg, fg } = colorScheme.brandColors.brand1;
  const look = { size, active, color: bg.color, backgroundColor: fg.color };
  switch (holder.type) {
    case AccountHolderType.PRIVATE:
      return <BadgeIcon {...look} icon80Name="profile" />;
    case AccountHolderType.BUSINESS:
      return <BadgeInitials {...look} initials={getInitialsForName(holder.name)} />;
    default:
      return null;
  }
};
