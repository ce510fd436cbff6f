import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { environmentSwitcherStatusSelector } from '~/dev/environmentSwitcher/environmentSwitcherReducer';
import { useTarnAppAccessible } from '~/ui/components/accessibility/useTarnAppAccessible';
import { DialogView } from '~/ui/components/dialog/DialogView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import appConfig from './config/appConfig';
import { TarnErrorBoundary } from './errors/TarnErrorBoundary';
import { GlobalActivityContainer } from './globalActivity/GlobalActivityContainer';
import { useRegisterInAppLinking } from './helpers/useRegisterInAppLinking';
import { KillSwitchOverlay } from './killSwitch/KillSwitchOverlay';
import { AppStateListener } from './login/AppStateListener';
import { GestureRoot } from './platform/gestures/GestureRoot';
import { ScreenBlocker } from './screenBlocker/ScreenBlocker';
import TarnApp from './TarnApp';

const EnvironmentSwitcherNavigation = lazy(() =>
  import('~/dev/environmentSwitcher/EnvironmentSwitcherNavigation').then((module) => ({
    default: module.EnvironmentSwitcherNavigation,
  })),
);

/** The layers of the app, each above the one before it. */
const TarnAppContainer = () => {
  const isSwitcherOpen = useSelector(environmentSwitcherStatusSelector.open);
  // A build that answers the switcher by itself needn't load it.
  const isSwitcherShown = isSwitcherOpen && !appConfig.interception.enabled;
  const isAppCovered = useTarnAppAccessible();
  useRegisterInAppLinking();

  return (
    <GestureRoot style={[styles.fill, { backgroundColor: colorScheme.mutedColors.mute1.bg.color }]}>
      <TarnErrorBoundary>
        <View style={styles.fill}>
          <AppStateListener />
          <TarnApp accessible={isAppCovered} />
          <KillSwitchOverlay />
          <Suspense>{isSwitcherShown && <EnvironmentSwitcherNavigation />}</Suspense>
          <GlobalActivityContainer />
        </View>
        <DialogView />
        <ScreenBlocker />
      </TarnErrorBoundary>
    </GestureRoot>
  );
};

export default TarnAppContainer;

const styles = StyleSheet.create({ fill: { flex: 1 } });
