import { render, screen } from '@testing-library/react';
import { Text, View } from 'react-native';
import { useArrival, useInert } from './useInert';

const Screen = ({ hasEntry }: { hasEntry: boolean }) => (
  <View ref={useArrival(false)}>
    <Text role="heading">Payments</Text>
    {hasEntry && <View role="button" tabIndex={0} />}
  </View>
);

const App = ({ isCovered, hasEntry }: { isCovered: boolean; hasEntry: boolean }) => (
  <View ref={useInert(isCovered)}>
    <Screen hasEntry={hasEntry} />
    <View role="link" tabIndex={0} />
  </View>
);

test('whoever comes back from a dialog that took away what they left hears where they are', () => {
  const { rerender } = render(<App isCovered={false} hasEntry />);
  screen.getByRole('button').focus();
  rerender(<App isCovered hasEntry />);
  rerender(<App isCovered={false} hasEntry />);
  expect(document.activeElement).toBe(screen.getByRole('button'));

  rerender(<App isCovered hasEntry />);
  rerender(<App isCovered hasEntry={false} />);
  rerender(<App isCovered={false} hasEntry={false} />);
  expect(document.activeElement).toBe(screen.getByRole('group', { name: 'Payments' }));
});

test('whoever has gone on since a dialog is not led back to where they opened it', async () => {
  const { rerender } = render(<App isCovered={false} hasEntry />);
  screen.getByRole('button').focus();
  rerender(<App isCovered hasEntry />);
  rerender(<App isCovered={false} hasEntry />);
  screen.getByRole('link').focus();
  screen.getByRole('link').blur();
  document.body.append('A change of the page');
  await new Promise((resolve) => setTimeout(resolve));
  expect(document.activeElement).toBe(document.body);
});
