import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useRoomBelow } from './roomBelow';

type Props = ViewProps & {
  paddingHorizontal?: number;
  /** Above the tab bar. */
  withTabbarNavigationLayout?: boolean;
};

/** A row that stays at the bottom of its screen. */
export const SceneFooter = ({
  paddingHorizontal = 20,
  withTabbarNavigationLayout = false,
  style,
  ...viewProps
}: Props) => {
  const aboveHomeBar = useSafeAreaInsets().bottom - useRoomBelow() + 10;
  return (
    <View
      {...viewProps}
      style={[
        {
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: withTabbarNavigationLayout ? 20 : aboveHomeBar,
          flexDirection: 'row',
          justifyContent: 'center',
          paddingHorizontal,
        },
        style,
      ]}
    />
  );
};
