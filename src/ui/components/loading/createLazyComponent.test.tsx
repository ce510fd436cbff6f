import { act, render } from '@testing-library/react';
import { Text } from 'react-native';
import { createLazyComponent, loadAhead } from './createLazyComponent';

const Greeting = ({ name }: { name: string }) => <Text>Hi {name}</Text>;

test('a component appears as soon as it is loaded, and at once the next time', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('lost')).mockResolvedValue(Greeting);
  const Lazy = createLazyComponent<{ name: string }>(load, <Text>Loading</Text>);
  const { container, unmount } = render(<Lazy name="Ada" />);
  expect(container.textContent).toBe('Loading');
  await act(async () => undefined);
  expect(container.textContent).toBe('Hi Ada');

  unmount();
  expect(render(<Lazy name="Bo" />).container.textContent).toBe('Hi Bo');
  expect(load).toHaveBeenCalledTimes(2);
});

test('what was loaded ahead appears at once; what failed to come then is loaded when it is drawn', async () => {
  const load = jest.fn().mockRejectedValueOnce(new Error('lost')).mockResolvedValue(Greeting);
  const Lazy = createLazyComponent<{ name: string }>(load, <Text>Loading</Text>);
  await act(async () => loadAhead(load));
  const { container, unmount } = render(<Lazy name="Ada" />);
  expect(container.textContent).toBe('Loading');
  await act(async () => undefined);
  expect(container.textContent).toBe('Hi Ada');
  unmount();

  const loadOther = jest.fn().mockResolvedValue(Greeting);
  const Other = createLazyComponent<{ name: string }>(loadOther, <Text>Loading</Text>);
  await act(async () => loadAhead(loadOther));
  expect(render(<Other name="Bo" />).container.textContent).toBe('Hi Bo');
  expect(loadOther).toHaveBeenCalledTimes(1);
});
