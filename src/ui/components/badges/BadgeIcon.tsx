import { Icon80 } from '~/ui/components/icons/Icon80';
import { Icon112 } from '~/ui/components/icons/Icon112';
import type { IconN80Name } from '~/ui/components/icons/IconMapN80';
import type { IconN112Name } from '~/ui/components/icons/IconMapN112';
import {
  BadgeCircleNotification,
  type BadgeCircleNotificationProps,
} from './BadgeCircleNotification';
import type { BadgeSize } from './badgeSizes';

export type BadgeIconProps = Omit<BadgeCircleNotificationProps, 'size' | 'children'> & {
  size?: BadgeSize;
  icon80Name?: IconN80Name;
  /** Drawn when there is no `icon80Name`. */
  icon112Name?: IconN112Name;
  color?: string;
};

export const BadgeIcon = ({
  size = 'large',
  icon80Name,
  icon112Name,
  color,
  ...badgeProps
}: BadgeIconProps) => (
  <BadgeCircleNotification {...badgeProps} size={size}>
    {icon80Name ? (
      <Icon80 name={icon80Name} color={color} />
    ) : (
      icon112Name && <Icon112 name={icon112Name} color={color} />
    )}
  </BadgeCircleNotification>
);
