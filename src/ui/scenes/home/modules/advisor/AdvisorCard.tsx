/*
 * Shows one adviser on the white card: account holder, photo, name, phone number and, where there
 * is room, the actions. Everything is laid out once for the open card at the given height. The
 * shared value then moves, scales and fades the parts towards their closed places, so opening and
 * closing need no new render. At value 1 the moves are all zero and the layout shows as it is.
 */
import { StyleSheet, View } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { useGetTarnAccountHolder } from '~/api/queries/accountHolders/useGetTarnAccountHolder';
import type { Advisor } from '~/api/types/messages';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { AdvisorActions } from './AdvisorActions';
import { AdvisorAvatar } from './AdvisorAvatar';
import { CapsuleBottom, CapsuleTop } from './AdvisorCapsule';
import {
  ADVISOR_CARD_INNER_WIDTH,
  ADVISOR_CARD_RADIUS,
  ADVISOR_CARD_WIDTH,
} from './advisorCardMeasures';

type Props = {
  advisor: Advisor;
  height: number;
  /** From 0 to 1 while the card grows. */
  animatedValue: SharedValue<number>;
  phoneLabel: string;
  messageAction: string;
  phoneCallAction: string;
  accessibilityLabelAvatarAltText: string;
  /** False for a card that never grows: it has no room for them. */
  hasActions: boolean;
};

export const AdvisorCard = ({
  advisor,
  height,
  animatedValue,
  phoneLabel,
  messageAction,
  phoneCallAction,
  accessibilityLabelAvatarAltText,
  hasActions,
}: Props) => {
  // The hook returns a lookup function, which is called with the adviser's agreement key. The name
  // is read with a guard, because the lookup may find no holder.
  const accountHolder = useGetTarnAccountHolder()(advisor.agreementCombinedKey);
  // Shared by the holder's name and the phone number, which are both invisible on a closed card.
  const visibility = useAnimatedStyle(() => ({ opacity: animatedValue.get() }));
  // At a height of 400 the closed photo sits 64 higher and is scaled to two thirds, so its 120
  // become 80. The move comes before the scale, so the distance itself is not scaled.
  const photoPlace = useAnimatedStyle(() => ({
    transform: [
      { translateY: -0.16 * height * (1 - animatedValue.get()) },
      { scale: interpolate(animatedValue.get(), [0, 1], [2 / 3, 1]) },
    ],
  }));
  // Most of the way is covered in the first half: at a height of 400 the name is shifted by -108
  // at 0, by -32.4 at 0.5 and by 0 at 1. A change to one of these shares of the height should be
  // checked against the photo's, as the two move together.
  const namePlace = useAnimatedStyle(() => ({
    transform: [
      {
        translateY: interpolate(
          animatedValue.get(),
          [0, 0.5, 1],
          [-0.27 * height, -0.081 * height, 0],
        ),
      },
      { scale: interpolate(animatedValue.get(), [0, 1], [0.8125, 1]) },
    ],
  }));
  // The actions stay hidden until 0.8 and are half visible at 0.9, where they are still 20 too
  // high. Without the clamp the opacity would run below zero, down to -4 on a closed card.
  const actionsPlace = useAnimatedStyle(() => ({
    opacity: interpolate(animatedValue.get(), [0.8, 1], [0, 1], Extrapolation.CLAMP),
    transform: [{ translateY: -200 * (1 - animatedValue.get()) }],
  }));
  // Order matters here: the moving lower piece comes first, the fixed upper piece covers its seam,
  // and the content lies over both.
  return (
    <View style={[styles.card, { height }]}>
      <CapsuleBottom height={height} animatedValue={animatedValue} />
      <CapsuleTop />
      <View style={styles.content}>
        <Animated.View style={[styles.holder, visibility]}>
          <TextPlain text={accountHolder?.name} fontSize={13} numberOfLines={1} />
        </Animated.View>
        <Animated.View style={[styles.photo, { height: 0.4 * height }, photoPlace]}>
          <AdvisorAvatar
            size={120}
            advisor={advisor}
            accessibilityLabelAvatarAltText={accessibilityLabelAvatarAltText}
          />
        </Animated.View>
        <Animated.View style={[styles.name, namePlace]}>
          <View style={styles.nameBox}>
            <TextPlain
              text={advisor.commonName}
              fontWeight="black"
              numberOfLines={2}
              adjustsFontSizeToFit
              style={styles.centered}
            />
          </View>
          {advisor.phone ? (
            <Animated.View style={visibility}>
              <TextPlain
                text={`${phoneLabel}: ${advisor.phone}`}
                fontSize={13}
                style={styles.centered}
              />
            </Animated.View>
          ) : null}
        </Animated.View>
        {hasActions && (
          <Animated.View style={[styles.actions, actionsPlace]}>
            <AdvisorActions
              advisor={advisor}
              messageAction={messageAction}
              phoneCallAction={phoneCallAction}
            />
          </Animated.View>
        )}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { width: ADVISOR_CARD_WIDTH, alignItems: 'center' },
  content: {
    flex: 1,
    width: ADVISOR_CARD_INNER_WIDTH,
    borderRadius: ADVISOR_CARD_RADIUS,
    overflow: 'hidden',
  },
  holder: { marginTop: 20, paddingHorizontal: 20, alignItems: 'center' },
  photo: { marginTop: 10, alignItems: 'center', justifyContent: 'center' },
  name: { paddingHorizontal: 20 },
  nameBox: { height: 40, justifyContent: 'center' },
  centered: { textAlign: 'center' },
  actions: { flex: 1 },
});
