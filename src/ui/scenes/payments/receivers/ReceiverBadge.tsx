import { BadgeIcon } from '~/ui/components/badges/BadgeIcon';
import { BadgeInitials } from '~/ui/components/badges/BadgeInitials';

type Props = { initials: string; color: string; backgroundColor: string };

/** Not every receiver has a name. */
export const ReceiverBadge = ({ initials, ...colors }: Props) =>
  initials ? (
    <BadgeInitials {...colors} initials={initials} />
  ) : (
    <BadgeIcon {...colors} icon80Name="arrowAway" />
  );
