import { Image, StyleSheet } from 'react-native';
import { useSelector } from 'react-redux';
import { isIos } from '~/base/config/deviceInfo';
import { screenBlockerActiveSelector } from '~/core/screenBlocker/screenBlockerActiveReducer';
import { useAppState } from '~/platform/appState/useAppState';
import { TransitionFade } from '~/ui/components/transitions/TransitionFade';
import splash from '../../../assets/pictures/app/splash.png';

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
        source={splash}
        resizeMode="cover"
        style={styles.picture}
        accessible={false}
        importantForAccessibility="no-hide-descendants"
        accessibilityElementsHidden
      />
    </TransitionFade>
  );
};

const styles = StyleSheet.create({ picture: { width: '100%', height: '100%' } });
