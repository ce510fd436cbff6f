import { Image, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { isIos } from '~/app/config/deviceInfo';
import { useAppState } from '~/app/login/useAppState';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import { screenBlockerActiveSelector } from './screenBlockerActiveReducer';

/** Keeps the customer's accounts out of the picture that iOS takes of an app in the background. */
export const ScreenBlocker = () => {
  const { status } = useAppState();
  const active = useSelector(screenBlockerActiveSelector.active);
  if (!isIos()) {
    return null;
  }
  return (
    <TransitionFade
      show={status !== 'active' && active}
      durationIn={200}
      durationOut={200}
      style={StyleSheet.absoluteFill}
    >
      <Image
        source={{ uri: 'Splash' }}
        resizeMode="cover"
        style={StyleSheet.absoluteFill}
        accessible={false}
        importantForAccessibility="no-hide-descendants"
        accessibilityElementsHidden
      />
    </TransitionFade>
  );
};
