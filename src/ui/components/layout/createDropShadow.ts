import { processColor, type ViewStyle } from 'react-native';
import { platformSelect } from './platformSelect';

type IosShadow = Pick<ViewStyle, 'shadowColor' | 'shadowOffset' | 'shadowOpacity' | 'shadowRadius'>;

const defaultShadow = {
  shadowOffset: { width: 0, height: 1 },
  shadowColor: 'black',
  shadowOpacity: 0.16,
  shadowRadius: 2,
};

/** Browsers know shadows only as one value with the opacity in the colour. */
const toBoxShadow = (shadow: IosShadow): ViewStyle => {
  const { shadowColor, shadowOffset, shadowOpacity, shadowRadius } = {
    ...defaultShadow,
    ...shadow,
  };
  const color = Number(processColor(shadowColor));
  const channels = [(color >> 16) & 255, (color >> 8) & 255, color & 255].join(', ');
  return {
    boxShadow: `${shadowOffset.width}px ${shadowOffset.height}px ${shadowRadius}px rgba(${channels}, ${shadowOpacity})`,
  };
};

/** A soft shadow on iOS. Android draws only what it is given, mostly an elevation. */
export const createDropShadow = (iosStyle?: IosShadow, androidStyle?: ViewStyle): ViewStyle =>
  platformSelect<() => ViewStyle>({
    ios: () => ({ ...defaultShadow, ...iosStyle }),
    android: () => androidStyle ?? {},
    web: () => toBoxShadow(iosStyle ?? {}),
  })();
