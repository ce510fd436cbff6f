import { AccessibilityInfo, type HostInstance } from 'react-native';
import type { ScreenReader } from './types';

export const screenReader: ScreenReader = {
  isEnabled: () => AccessibilityInfo.isScreenReaderEnabled(),
  subscribe(onChange) {
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', onChange);
    return () => subscription.remove();
  },
  setFocus({ current }) {
    if (current) {
      AccessibilityInfo.sendAccessibilityEvent(current as HostInstance, 'focus');
    }
  },
  // After what it is saying, such as the button that was pressed.
  announce: (text) => AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true }),
};
