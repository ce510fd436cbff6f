import { ScrollView, StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { useCopyToClipboard } from '~/ui/components/clipboard/useCopyToClipboard';
import { OVERLAY_ROUNDED_CORNER_RADIUS } from '~/ui/components/headers/navigationSizes';
import { styling } from '~/ui/components/layout/styling';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useDetailsLabels } from './useDetailsLabels';

type Props = {
  details: string;
  opacity: SharedValue<number>;
  isShown: boolean;
  onClose: () => void;
};

/** A pane over the whole card; the modal's buttons stay in reach below it. */
export const ModalDetails = ({ details, opacity, isShown, onClose }: Props) => {
  const labels = useDetailsLabels();
  const copyToClipboard = useCopyToClipboard();
  const fade = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const { foregroundColors, mutedColors, staticColors } = colorScheme;

  return (
    <Animated.View
      {...useHiddenLayer(!isShown)}
      style={[
        StyleSheet.absoluteFill,
        styles.pane,
        { backgroundColor: mutedColors.mute1.bg.color },
        fade,
      ]}
    >
      <View
        style={[
          styles.textBox,
          {
            borderColor: foregroundColors.dark.shade2,
            backgroundColor: staticColors.white.color,
          },
        ]}
      >
        <ScrollView contentContainerStyle={styles.text}>
          <TextPlain text={details} fontSize={13} />
        </ScrollView>
      </View>
      <ButtonShy
        type="action"
        title={labels.dialogDetailCopyToClipboardButton}
        onPress={() => copyToClipboard(details)}
      />
      <IconN80Button
        name="closeMedium"
        color={foregroundColors.dark.color}
        accessibilityLabel={labels.accessibilityNavigationCloseButton}
        onPress={onClose}
        style={styles.closer}
      />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  pane: {
    paddingTop: 60,
    paddingBottom: 100,
    paddingHorizontal: styling.sceneMarginSmall,
    borderRadius: OVERLAY_ROUNDED_CORNER_RADIUS,
  },
  textBox: { flex: 1, marginBottom: 10, borderWidth: 1 },
  text: { padding: 10 },
  closer: { position: 'absolute', top: 14, right: 26 },
});
