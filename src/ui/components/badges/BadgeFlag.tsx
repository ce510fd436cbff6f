import { BadgeImage } from './BadgeImage';
import type { BadgeSize } from './badgeSizes';
import { getFlagPicture } from './getFlagPicture';

type Props = {
  /** A two-letter code; one without a flag of its own gets a neutral one. */
  country?: string;
  size?: BadgeSize;
};

export const BadgeFlag = ({ country, size = 'small' }: Props) => (
  <BadgeImage source={getFlagPicture(country)} size={size} />
);
