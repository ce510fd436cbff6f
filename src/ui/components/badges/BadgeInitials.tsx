import { StyleSheet } from 'react-native';
import { TextPlain } from '~/ui/components/text/TextPlain';
import {
  BadgeCircleNotification,
  type BadgeCircleNotificationProps,
} from './BadgeCircleNotification';
import type { BadgeSize } from './badgeSizes';
import { colorPairInitials } from './colorPairInitials';

type Props = Omit<BadgeCircleNotificationProps, 'size' | 'children'> & {
  initials: string;
  size?: BadgeSize;
  color?: string;
};

const fontSizes = { large: 16, small: 14, tiny: 13, 'extra-tiny': 13 } as const;

/** Stands for a person or an account, in colours that follow from the initials. */
export const BadgeInitials = ({
  initials,
  size = 'large',
  color,
  backgroundColor,
  ...badgeProps
}: Props) => {
  const colorPair = colorPairInitials(initials);
  return (
    <BadgeCircleNotification
      {...badgeProps}
      size={size}
      backgroundColor={backgroundColor ?? colorPair.backgroundColor}
    >
      <TextPlain
        text={initials}
        uppercase
        fontWeight="black"
        fontSize={fontSizes[size]}
        color={color ?? colorPair.foregroundColor}
        style={styles.initials}
      />
    </BadgeCircleNotification>
  );
};

const styles = StyleSheet.create({
  // Each letter has its space on the right; as much on the left keeps the pair in the middle.
  initials: { textAlign: 'center', letterSpacing: 1, paddingLeft: 1 },
});
