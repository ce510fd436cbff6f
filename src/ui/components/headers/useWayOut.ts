import { NavigationContext } from '@react-navigation/native';
import { use } from 'react';

/** For a button that leaves a screen: while the screen goes, a second press would leave the next. */
export const useWayOut = <Event>(leave?: ((event: Event) => void) | null) => {
  const navigation = use(NavigationContext);
  return (event: Event) => {
    if (navigation?.isFocused() ?? true) {
      leave?.(event);
    }
  };
};
