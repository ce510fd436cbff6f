import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '~/base/config/deviceInfo';
import { useRoomBelow } from '~/ui/components/scene/roomBelow';
import type { ColorPairBrandVariation } from '~/ui/components/theme/colorPairs';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { BUTTON_HEIGHT_LARGE, type ButtonProps } from './Button';
import { SceneSubmitButton } from './SceneSubmitButton';

export const SCENE_FOOTER_BUTTON_HEIGHT = 74;

const SPACE_AROUND_BUTTON = (SCENE_FOOTER_BUTTON_HEIGHT - BUTTON_HEIGHT_LARGE) / 2;

/** The home bar of an iPhone needs little room. Android's own buttons would take the touches under them. */
export const useSceneFooterButtonHeight = () => {
  const { bottom } = useSafeAreaInsets();
  const spaceBelow = isAndroid()
    ? Math.max(SPACE_AROUND_BUTTON, bottom - SPACE_AROUND_BUTTON)
    : SPACE_AROUND_BUTTON;
  return { height: SCENE_FOOTER_BUTTON_HEIGHT + (bottom > 0 ? spaceBelow : 0) };
};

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
      paddingTop: SPACE_AROUND_BUTTON,
      paddingHorizontal: 10,
      backgroundColor,
    }}
  >
    <SceneSubmitButton {...buttonProps} />
  </View>
);
