import type { ViewProps } from 'react-native';
import { platformSelect } from '~/ui/components/layout/platformSelect';

/**
 * For a view that acts for a control in it while a phone's screen reader is on. Of the double tap on it,
 * each kind of phone tells in a way of its own; an iPhone would otherwise touch the middle of the view.
 */
export const getActivatableProps = (activate: () => void): ViewProps => ({
  accessible: true,
  ...platformSelect<ViewProps>({
    ios: { onAccessibilityTap: activate },
    android: {
      accessibilityActions: [{ name: 'activate' }],
      onAccessibilityAction: activate,
    },
  }),
});
