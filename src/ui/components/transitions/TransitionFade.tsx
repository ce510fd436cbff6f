import type { ReactNode } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import { FadingView } from '~/platform/fade/FadingView';
import { useHiddenLayer } from '~/ui/components/layout/useHiddenLayer';

type Props = ViewProps & {
  show: boolean;
  durationIn?: number;
  durationOut?: number;
  delayIn?: number;
  delayOut?: number;
  useNativeDriver?: boolean;
  onFadeInComplete?: () => void;
  onFadeOutComplete?: () => void;
  /** For what only touches must not reach while it is hidden. */
  isReadWhileHidden?: boolean;
  /** Fades in also when shown from the start. */
  softMount?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** Keeps its children mounted; while hidden, nobody can reach them. */
export const TransitionFade = ({
  show,
  durationIn = 500,
  durationOut = 500,
  delayIn = 0,
  delayOut = 0,
  useNativeDriver = true,
  isReadWhileHidden = false,
  softMount = false,
  ...boxProps
}: Props) => (
  <FadingView
    {...useHiddenLayer(!show && !isReadWhileHidden, show ? 'box-none' : 'none')}
    {...boxProps}
    isShown={show}
    softMount={softMount}
    duration={show ? durationIn : durationOut}
    delay={show ? delayIn : delayOut}
    useNativeDriver={useNativeDriver}
  />
);
