import { lazy, Suspense } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import { TarnErrorBoundary } from '~/core/errors/TarnErrorBoundary';
import { environmentSwitcherStatusSelector } from '~/dev/environmentSwitcher/environmentSwitcherReducer';
import { GestureRoot } from '~/platform/gestures/GestureRoot';
import { useTarnAppAccessible } from '~/ui/components/accessibility/useTarnAppAccessible';
import { DialogView } from '~/ui/components/dialog/DialogView';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { useRegisterInAppLinking } from '~/ui/navigation5/links/useRegisterInAppLinking';
import appConfig from './appConfig';
import { AppStateListener } from './login/AppStateListener';
import { GlobalActivityContainer } from './overlays/GlobalActivityContainer';
import { KillSwitchOverlay } from './overlays/KillSwitchOverlay';
import { ScreenBlocker } from './overlays/ScreenBlocker';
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
