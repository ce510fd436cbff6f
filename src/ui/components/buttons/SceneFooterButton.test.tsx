import { renderHook } from '@testing-library/react';
import { Platform } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { useSceneFooterButtonHeight } from './SceneFooterButton';

test.each([
  ['ios', 0, 74],
  ['ios', 34, 87],
  ['android', 24, 87],
  ['android', 48, 109],
] as const)('on %s with %i points below, the bar is %i high', (platform, bottom, height) => {
  jest.replaceProperty(Platform, 'OS', platform as typeof Platform.OS);
  const { result } = renderHook(useSceneFooterButtonHeight, {
    wrapper: ({ children }) => (
      <SafeAreaInsetsContext value={{ top: 0, left: 0, right: 0, bottom }}>
        {children}
      </SafeAreaInsetsContext>
    ),
  });
  expect(result.current.height).toBe(height);
});
