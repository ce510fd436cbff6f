import { useNavigation, useRoute } from '@react-navigation/native';
import { useCardAnimation } from '@react-navigation/stack';
import { type ReactNode, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useScreenReaderStatus } from '~/ui/components/accessibility/ScreenReaderProvider';
import { SceneFooterButton } from '~/ui/components/buttons/SceneFooterButton';
import { useIsKeyboardShown } from '~/ui/components/form/keyboard/useIsKeyboardShown';
import { clipped } from '~/ui/components/layout/clipped';
import { RoomBelowContext } from '~/ui/components/scene/roomBelow';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BottomDrawerHeader, type BottomDrawerHeaderProps } from './BottomDrawerHeader';
import { OVERLAY_ROUNDED_CORNER_RADIUS } from './navigationSizes';

type Props = Omit<
  BottomDrawerHeaderProps,
  'title' | 'onCloseButtonPress' | 'closeButtonLabel' | 'isCloserSilent'
> & {
  children?: ReactNode;
  /** Instead of the scene's own title. */
  headerTitle?: string;
  /** Instead of going back one step. */
  onGoBack?: () => void;
  /** When another scene is shown instead, also because this one was closed. */
  onSceneBlur?: () => void;
  backgroundColor?: string;
};

/** How much of each card beneath stays visible above the next. */
const cardStep = 6;

/** The sheet in which a scene rises over whatever was shown. */
export const HubSpokeContainer = ({
  children,
  headerTitle,
  onGoBack,
  onSceneBlur,
  backgroundColor = colorScheme.mutedColors.mute2.bg.color,
  ...headerProps
}: Props) => {
  const navigation = useNavigation();
  const { name, params } = useRoute();
  const { titleId } = (params ?? {}) as { titleId?: string };
  const { labels, generalLabels } = useLabelProvider();
  const { top, bottom } = useSafeAreaInsets();
  const { isScreenReaderEnabled } = useScreenReaderStatus();
  const isTyping = useIsKeyboardShown();
  // Whoever listens has another way to close the sheet there. While they type, the form's own button needs
  // the room: it rides on the keyboard, and must not lie over a field.
  const hasCloserBelow = isScreenReaderEnabled && !isTyping;
  const roomBelow = hasCloserBelow ? 0 : bottom;
  const { index } = useCardAnimation();

  useEffect(() => {
    if (!onSceneBlur) {
      return undefined;
    }
    // A scene that closes gets no "blur", and may still refuse to close.
    const reportClosing = () =>
      queueMicrotask(() => {
        if (!navigation.isFocused()) {
          onSceneBlur();
        }
      });
    const subscriptions = [
      navigation.addListener('blur', onSceneBlur),
      navigation.addListener('beforeRemove', reportClosing),
    ];
    return () => {
      for (const unsubscribe of subscriptions) {
        unsubscribe();
      }
    };
  }, [navigation, onSceneBlur]);

  const close = onGoBack ?? (() => navigation.goBack());
  return (
    <View
      testID={name}
      style={[styles.sheet, { marginTop: top + cardStep * index, backgroundColor }]}
    >
      <BottomDrawerHeader
        {...headerProps}
        title={headerTitle ?? (titleId ? labels[titleId] : undefined)}
        onCloseButtonPress={close}
        closeButtonLabel={generalLabels.accessibilityNavigationCloseButton}
        isCloserSilent={hasCloserBelow}
      />
      <RoomBelowContext value={roomBelow}>
        <View style={[styles.fill, { marginBottom: roomBelow }]}>{children}</View>
      </RoomBelowContext>
      {hasCloserBelow && (
        <SceneFooterButton
          title={generalLabels.accessibilityNavigationCloseButton}
          onPress={close}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sheet: {
    flex: 1,
    overflow: clipped,
    borderTopStartRadius: OVERLAY_ROUNDED_CORNER_RADIUS,
    borderTopEndRadius: OVERLAY_ROUNDED_CORNER_RADIUS,
  },
});
