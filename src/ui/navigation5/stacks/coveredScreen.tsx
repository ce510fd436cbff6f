import { useIsFocused, useNavigationState } from '@react-navigation/native';
import type { ReactElement } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { useArrival } from '~/platform/inert/useInert';
import { platformSelect } from '~/ui/components/layout/platformSelect';

/** Phones don't know this style, and don't need it. Lists in it keep their sizes and their places. */
const hiddenOnceCovered = {
  contentVisibility: 'hidden',
  transitionProperty: 'content-visibility',
  transitionBehavior: 'allow-discrete',
  transitionDelay: '500ms',
} as ViewStyle;

type Props = { routeKey: string; isSeenThrough: boolean; children: ReactElement };

const Screen = ({ routeKey, isSeenThrough, children }: Props) => {
  const isOnTop = useNavigationState(({ routes, index }) => routes[index]?.key === routeKey);
  return (
    <View
      ref={useArrival(!useIsFocused(), { titleId: routeKey })}
      style={[styles.fill, !isOnTop && !isSeenThrough && hiddenOnceCovered]}
    >
      {children}
    </View>
  );
};

type LayoutArguments = { route: { key: string }; options: object; children: ReactElement };

/** What rises over such a screen leaves a part of it in sight. */
const isSeenThrough = (options: object) =>
  'presentation' in options && options.presentation === 'transparentModal';

const screenLayout = ({ route, options, children }: LayoutArguments) => (
  <Screen routeKey={route.key} isSeenThrough={isSeenThrough(options)}>
    {children}
  </Screen>
);

/**
 * For every navigator: in a browser, neither touches nor the keyboard reach beneath another screen.
 * The library would take covered screens out of the page's layout, where lists lose their places.
 */
export const coveredScreenProps = {
  screenLayout,
  detachInactiveScreens: platformSelect({ ios: true, android: true, web: false }),
};

const styles = StyleSheet.create({ fill: { flex: 1 } });
