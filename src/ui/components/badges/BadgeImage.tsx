import { type ImageSourcePropType, StyleSheet } from 'react-native';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import {
  BadgeCircleNotification,
  type BadgeCircleNotificationProps,
} from './BadgeCircleNotification';
import type { BadgeSize } from './badgeSizes';

type Props = Omit<BadgeCircleNotificationProps, 'size' | 'children'> & {
  source: ImageSourcePropType;
  size?: BadgeSize;
};

export const BadgeImage = ({ source, size = 'large', ...badgeProps }: Props) => (
  <BadgeCircleNotification {...badgeProps} size={size}>
    <ImageInaccessible source={source} resizeMode="cover" style={styles.image} />
  </BadgeCircleNotification>
);

const styles = StyleSheet.create({ image: { width: '100%', height: '100%' } });
