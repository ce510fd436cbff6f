import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { screenReader } from '~/platform/screenReader/screenReader';
import { ScreenReaderConditional } from './ScreenReaderConditional';
import { ScreenReaderProvider } from './ScreenReaderProvider';

const renderApp = (answer: Promise<boolean>) => {
  let report: (isEnabled: boolean) => void = () => undefined;
  jest.spyOn(screenReader, 'isEnabled').mockReturnValue(answer);
  jest.spyOn(screenReader, 'subscribe').mockImplementation((onChange) => {
    report = onChange;
    return () => undefined;
  });
  const { container } = render(
    <ScreenReaderProvider>
      <ScreenReaderConditional.On>
        <Text>on</Text>
      </ScreenReaderConditional.On>
      <ScreenReaderConditional.Off>
        <Text>off</Text>
      </ScreenReaderConditional.Off>
    </ScreenReaderProvider>,
  );
  return { container, report: (isEnabled: boolean) => act(() => report(isEnabled)) };
};

test('the app waits for the screen-reader state and follows it', async () => {
  const { container, report } = renderApp(Promise.resolve(true));
  expect(container.textContent).toBe('');

  await act(async () => undefined);
  expect(container.textContent).toBe('on');

  report(false);
  expect(container.textContent).toBe('off');
});

test('a change is newer than an answer that comes after it', async () => {
  const { container, report } = renderApp(Promise.resolve(false));
  report(true);

  await act(async () => undefined);
  expect(container.textContent).toBe('on');
});

test('a phone that cannot tell still gets its app', async () => {
  const { container } = renderApp(Promise.reject(new Error('no answer')));

  await act(async () => undefined);
  expect(container.textContent).toBe('off');
});
