import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';
import { useFocusAwareStatusBar } from '~/ui/components/scene/statusBar';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useNavigationHeaderUISafeOffset } from './NavigationHeaderUI';
import { NAVIGATION_HEIGHT } from './navigationSizes';

export const ROUNDED_NAV_BORDER_RADIUS = 30;

export const roundedNavBorderStyle: ViewStyle = {
  borderBottomStartRadius: ROUNDED_NAV_BORDER_RADIUS,
  borderBottomEndRadius: ROUNDED_NAV_BORDER_RADIUS,
};

export const roundedHeaderStyles = StyleSheet.create({
  dropShadow: createDropShadow({
    shadowColor: colorScheme.staticColors.black.color,
    shadowOffset: { width: 0, height: 2 },
    shadowRadius: 4,
    shadowOpacity: 0.15,
  }),
});

type Props = {
  /** Of the status bar's content: "light" on dark backgrounds. */
  theme: string;
  backgroundColor?: string;
  showShadow?: boolean;
};

/** The rounded plate behind a scene's header. */
export const RoundeNavigationHeader = ({ theme, backgroundColor, showShadow }: Props) => {
  useFocusAwareStatusBar(theme);
  const { top } = useSafeAreaInsets();
  const safeOffset = useNavigationHeaderUISafeOffset();
  return (
    <View
      style={[
        {
          height: top + NAVIGATION_HEIGHT,
          paddingTop: top - safeOffset,
          zIndex: 2,
          backgroundColor: backgroundColor ?? colorScheme.staticColors.white.color,
        },
        roundedNavBorderStyle,
        showShadow && roundedHeaderStyles.dropShadow,
      ]}
    />
  );
};
