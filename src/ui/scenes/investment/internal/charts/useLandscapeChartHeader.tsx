import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ReactNode, useEffectEvent, useLayoutEffect } from 'react';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { HeaderBackN5 } from '~/ui/components/headers/HeaderBackN5';
import { colorScheme } from '~/ui/components/theme/colorScheme';

/** Under a chart that fills the screen there is no way back but its own. */
export const useLandscapeChartHeader = (
  navigation: NavigationProp<ParamListBase>,
  isChartOpen: boolean,
  renderTitle: () => ReactNode = () => null,
) => {
  const { navigateGoBack } = useAppNavigation();
  const renderLatestTitle = useEffectEvent(renderTitle);
  useLayoutEffect(() => {
    const title = renderLatestTitle();
    navigation.setOptions({
      gestureEnabled: !isChartOpen,
      headerLeft: () =>
        isChartOpen ? null : (
          <HeaderBackN5 color={colorScheme.foregroundColors.dark.color} onPress={navigateGoBack} />
        ),
      headerTitle: () => (isChartOpen ? null : title),
    });
  }, [navigation, isChartOpen, navigateGoBack]);
};
