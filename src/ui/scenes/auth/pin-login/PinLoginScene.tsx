import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { useCustomerSettings } from '~/core/customerSettings/useCustomerSettings';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { STARTUP_ACTIVITY_ID } from '~/core/globalActivity/activityIds';
import { useGlobalActivity } from '~/core/globalActivity/useGlobalActivity';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import type { PinLoginFlowOptions } from '~/core/login/LoginOptions';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useAppState } from '~/platform/appState/useAppState';
import { nativeDriver, runAnimation } from '~/ui/components/animation/runAnimation';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { SpokenHeading } from '~/ui/components/text/SpokenHeading';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { PinLogin } from './PinLogin';
import { ProfileButton } from './ProfileButton';
import { usePinLoginDialogs } from './usePinLoginDialogs';

const testIds = obtainFunctionalTestElements(SceneType.PIN_LOGIN);

/** The screen's own parts come with it, and go before it. */
const useEnterLeave = () => {
  const [enterLeave] = useState(() => new Animated.Value(0));
  const [showUI, setShowUI] = useState(false);

  const move = (toValue: number) =>
    runAnimation(Animated.spring(enterLeave, { toValue, ...nativeDriver }));

  const enter = useEffectEvent(() => {
    setShowUI(true);
    void move(1);
  });
  useEffect(() => enter(), []);

  const exitScene = async () => {
    setShowUI(false);
    await move(0);
  };

  return { enterLeave, showUI, exitScene };
};

const PinLoginSceneContent = ({ route }: SceneProps<PinLoginFlowOptions>) => {
  const options = route.params.payload;
  const dispatch = useDispatch();
  const { becameActive } = useAppState();
  const { customerSettings } = useCustomerSettings();
  const { labels } = useLabelProvider<'dialogChangeUserTitle' | 'biometricAlertAndroidTitle'>();
  const { startGlobalActivity } = useGlobalActivity();
  const { askToChangeUser } = usePinLoginDialogs();
  const { enterLeave, showUI, exitScene } = useEnterLeave();
  const scale = enterLeave.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] });

  const isLeaving = useRef(false);
  const resetAndLogout = async () => {
    if (isLeaving.current) {
      return;
    }
    isLeaving.current = true;
    await exitScene();
    await startGlobalActivity(STARTUP_ACTIVITY_ID, { delayAfterTransition: 1000 });
    dispatch(FlowSagaActions.logoutAndRequireNationalScheme(false));
  };

  const offerChangeOfUser = async () => {
    if (await askToChangeUser()) {
      await resetAndLogout();
    }
  };

  return (
    <SceneBackground edges={['bottom']} testID={SceneType.PIN_LOGIN} containerStyle={styles.scene}>
      <Animated.View style={[styles.upper, { opacity: enterLeave, transform: [{ scale }] }]}>
        <SpokenHeading text={labels.biometricAlertAndroidTitle} />
        <ProfileButton
          accessibilityLabel={labels.dialogChangeUserTitle}
          onPress={offerChangeOfUser}
        />
        <TextPlain
          text={customerSettings.customerName}
          testID={testIds.customerName}
          fontWeight="black"
          style={styles.name}
        />
      </Animated.View>
      <PinLogin
        exitScene={exitScene}
        resetAndLogout={resetAndLogout}
        autoLaunchBiometricPrompt={becameActive || options.autoLaunchBiometricPrompt}
        bypassBiometricApiLogon={options.bypassBiometricApiLogon}
        biometricAuthenticationErrorAction={options.biometricAuthenticationErrorAction}
        showUI={showUI}
      />
    </SceneBackground>
  );
};

/** Where a returning customer proves who they are. */
export const PinLoginScene = sceneConnect(PinLoginSceneContent, {
  sceneType: SceneType.PIN_LOGIN,
});

const styles = StyleSheet.create({
  scene: { alignItems: 'center' },
  upper: { flex: 2, alignItems: 'center', justifyContent: 'flex-end' },
  name: { marginTop: 14, textAlign: 'center' },
});
