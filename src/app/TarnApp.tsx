import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Navigation } from '~/ui/navigation5/Navigation';
import { readySelector } from './store/readyReducer';

/** While `accessible` is true something covers the app, and screen readers must not reach it. */
const TarnApp = ({ accessible }: { accessible: boolean }) => {
  const ready = useSelector(readySelector.ready);
  const navigationReady = useSelector(appStatusSelector.appNavigationStateSelector);
  // The API provider fails before start-up has built the clients.
  if (!ready) {
    return null;
  }
  return (
    <View
      style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
      accessibilityElementsHidden={accessible}
      importantForAccessibility={accessible ? 'no-hide-descendants' : 'auto'}
      aria-hidden={accessible}
    >
      <VyxApiProvider>{navigationReady && <Navigation />}</VyxApiProvider>
    </View>
  );
};

export default TarnApp;

const styles = StyleSheet.create({ fill: { flex: 1 } });
