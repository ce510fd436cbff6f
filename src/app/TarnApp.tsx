import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { VyxApiProvider } from '~/api/provider/VyxApiProvider';
import { appStatusSelector } from '~/core/appStatus/appStatusReducer';
import { globalActivitySelector } from '~/core/globalActivity/globalActivityReducer';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { Navigation } from '~/ui/navigation5/Navigation';
import { readySelector } from './store/readyReducer';

/** While `accessible` is true something covers the app, and nobody must reach it. */
const TarnApp = ({ accessible }: { accessible: boolean }) => {
  const ready = useSelector(readySelector.ready);
  const navigationReady = useSelector(appStatusSelector.appNavigationStateSelector);
  const isBusy = useSelector(globalActivitySelector.currentActivity) !== undefined;
  // Keyboards and screen readers would press what lies under the cover of a busy app.
  const layer = useHiddenLayer(accessible || isBusy);
  // The API provider fails before start-up has built the clients.
  if (!ready) {
    return null;
  }
  return (
    <View
      {...layer}
      style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}
    >
      <VyxApiProvider>{navigationReady && <Navigation />}</VyxApiProvider>
    </View>
  );
};

export default TarnApp;

const styles = StyleSheet.create({ fill: { flex: 1 } });
