import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRoomBelow } from '~/ui/components/scene/roomBelow';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BUTTON_HEIGHT_LARGE, type ButtonProps } from './Button';
import { SceneSubmitButton } from './SceneSubmitButton';

export const SCENE_FOOTER_BUTTON_HEIGHT = 74;

/** Under the footer a home indicator takes the same room on every phone that has one. */
export const useSceneFooterButtonHeight = () => ({
  height: SCENE_FOOTER_BUTTON_HEIGHT + (useSafeAreaInsets().bottom > 0 ? 13 : 0),
});

type Props = ButtonProps & {
  colorPairBrandVariation?: ColorPairBrandVariation;
  backgroundColor?: string;
};

/** A bar at the bottom of a scene with the button that completes it. */
export const SceneFooterButton = ({
  colorPairBrandVariation,
  backgroundColor = colorPairBrandVariation?.bg.color ?? colorScheme.mutedColors.mute2.bg.color,
  ...buttonProps
}: Props) => (
  <View
    style={{
      height: useSceneFooterButtonHeight().height,
      marginBottom: -useRoomBelow(),
      paddingTop: (SCENE_FOOTER_BUTTON_HEIGHT - BUTTON_HEIGHT_LARGE) / 2,
      paddingHorizontal: 10,
      backgroundColor,
    }}
  >
    <SceneSubmitButton {...buttonProps} />
  </View>
);
