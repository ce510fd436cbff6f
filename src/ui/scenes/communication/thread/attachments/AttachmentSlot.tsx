import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { springConfig } from '~/ui/components/animation/springConfig';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { TextExtraSmall } from '~/ui/components/text/Txt';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import type { ScreenId } from '~/ui/components/transitions/mountedScreens';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { communicationStyles } from '../communicationStyles';
import { SLOT_BOUNDING_BOX_HEIGHT } from '../messageMeasures';
import { ProgressBar } from './ProgressBar';
import type { UploadAttachmentItem } from './useFileInputUploader';

const slotSpring = springConfig({ damping: 2000 });

type Props = {
  item: UploadAttachmentItem;
  id: ScreenId;
  /** Counted from the text field upwards, from 1. */
  index: number;
  /** It fades away, and then asks to be removed. */
  dismissed: boolean;
  removeScreen: (id: ScreenId) => void;
  onRemove: (viewId: string) => void;
  removeLabel: string;
};

/** An attachment of the message that is being written. */
export const AttachmentSlot = ({
  item,
  id,
  index,
  dismissed,
  removeScreen,
  onRemove,
  removeLabel,
}: Props) => {
  const position = useSharedValue(0);
  /** From 0 to 1 once the bank has the file. */
  const done = useSharedValue(0);

  useEffect(() => {
    if (!dismissed) {
      position.set(withSpring(index, slotSpring));
    }
  }, [position, index, dismissed]);

  const place = useAnimatedStyle(() => ({
    transform: [{ translateY: SLOT_BOUNDING_BOX_HEIGHT * (1 - position.get()) }],
  }));
  const sink = useAnimatedStyle(() => ({ transform: [{ translateY: 4 * done.get() }] }));
  const fade = useAnimatedStyle(() => ({ opacity: 1 - done.get() }));
  return (
    <Animated.View style={[styles.place, { zIndex: index }, place]}>
      <TransitionFade
        show={!dismissed}
        softMount
        durationIn={600}
        durationOut={300}
        onFadeOutComplete={() => removeScreen(id)}
      >
        <View
          style={[
            styles.slot,
            communicationStyles.shadowInput,
            { backgroundColor: colorScheme.staticColors.white.color },
          ]}
        >
          <View style={styles.content}>
            <Animated.View style={sink}>
              <TextExtraSmall text={item.filename} numberOfLines={1} />
            </Animated.View>
            <Animated.View style={fade}>
              <ProgressBar
                item={item}
                onProgressDone={() => done.set(withTiming(1, { duration: 400 }))}
              />
            </Animated.View>
          </View>
          <IconN80Button
            name="close"
            accessibilityLabel={`${removeLabel}, ${item.filename}`}
            hitSlop={{ left: 30, right: 10, top: 2, bottom: 2 }}
            onPress={() => onRemove(item.viewId)}
            style={styles.close}
          />
        </View>
      </TransitionFade>
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  place: { position: 'absolute', left: 0, right: 0, bottom: 5 },
  slot: { flexDirection: 'row', alignItems: 'center', height: 30, borderRadius: 15 },
  content: { flex: 1, paddingLeft: 15, gap: 2 },
  close: { width: 36, height: 30 },
});
