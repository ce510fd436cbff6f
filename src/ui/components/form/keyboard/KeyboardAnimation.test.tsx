/*
 * Checks the height that `KeyboardAnimation` hands to its content on both platforms, by calling
 * the captured keyboard listener with a made-up event.
 */
import { act, render } from '@testing-library/react';
import { Keyboard, type KeyboardEvent, Platform, Text } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { KeyboardAnimation } from './KeyboardAnimation';

const insets = { top: 0, left: 0, right: 0, bottom: 48 };

// The event reports 300 on both; Android adds the bottom inset of 48, which makes 348.
test.each([
  ['ios', 300],
  ['android', 348],
] as const)('on %s, content stays above the keyboard and the bar below it', (platform, height) => {
  jest.replaceProperty(Platform, 'OS', platform as typeof Platform.OS);
  const listeners: ((event: KeyboardEvent) => void)[] = [];
  // Event names are ignored, since they were chosen when their module loaded, before the platform
  // was replaced. The listener for showing is registered first and so is `listeners[0]`.
  jest.spyOn(Keyboard, 'addListener').mockImplementation((_, listener) => {
    listeners.push(listener);
    return { remove: () => undefined } as ReturnType<typeof Keyboard.addListener>;
  });
  const { container } = render(
    <SafeAreaInsetsContext.Provider value={insets}>
      <KeyboardAnimation render={({ keyboardEndHeight }) => <Text>{keyboardEndHeight}</Text>} />
    </SafeAreaInsetsContext.Provider>,
  );
  const endCoordinates = { screenX: 0, screenY: 500, width: 400, height: 300 };
  act(() => listeners[0]?.({ endCoordinates, duration: 0, easing: 'keyboard' }));
  expect(container.textContent).toBe(String(height));
});
