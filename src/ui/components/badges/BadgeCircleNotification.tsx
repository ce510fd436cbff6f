import { StyleSheet, View } from 'react-native';
import { FadeGroup } from '~/ui/components/transitions/FadeGroup';
import { BadgeCircle, type BadgeCircleProps } from './BadgeCircle';
import { BadgeNotification } from './BadgeNotification';
import { badgeSizeMap } from './badgeSizes';

export type BadgeCircleNotificationProps = Omit<BadgeCircleProps, 'activeColor'> & {
  /** Marks large badges at their corner while they are active. */
  showNotifications?: boolean;
};

const FADE_DURATION = 200;

export const BadgeCircleNotification = ({
  size,
  active = false,
  showNotifications = false,
  children,
  ...circleProps
}: BadgeCircleNotificationProps) => (
  <View style={{ width: badgeSizeMap[size], height: badgeSizeMap[size] }}>
    <BadgeCircle {...circleProps} size={size} active={active}>
      <View style={styles.content}>{children}</View>
    </BadgeCircle>
    {showNotifications && size === 'large' && (
      <FadeGroup
        show={active}
        durationIn={FADE_DURATION}
        durationOut={FADE_DURATION}
        style={styles.marker}
      >
        <BadgeNotification iconName="checkmark" />
      </FadeGroup>
    )}
  </View>
);

const styles = StyleSheet.create({
  content: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  marker: { position: 'absolute', top: -2, right: -2 },
});
