import { View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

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
  const insets = useSafeAreaInsets();
  return (
    <View
      {...viewProps}
      style={[
        {
          position: 'absolute',
          left: 0,
          right: 0,
          bottom: withTabbarNavigationLayout ? 20 : insets.bottom + 10,
          flexDirection: 'row',
          justifyContent: 'center',
          paddingHorizontal,
        },
        style,
      ]}
    />
  );
};
