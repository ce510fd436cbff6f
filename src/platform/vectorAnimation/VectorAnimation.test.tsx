import { render, waitFor } from '@testing-library/react';
import { makeMutable } from 'react-native-reanimated';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { VectorAnimation } from './VectorAnimation';

test('an animation follows its progress and stays at its ends beyond them', async () => {
  const progress = makeMutable(0.5);
  const { container } = render(
    <VectorAnimation source={colorScheme.animations.tabBarIcons.bell.plain} progress={progress} />,
  );
  const draw = (value: number) => {
    progress.set(value);
    return container.querySelector('svg')?.innerHTML;
  };
  await waitFor(() => expect(draw(0.2)).not.toBe(draw(0.5)));

  expect(draw(-1)).toBe(draw(0));
  expect(draw(3)).toBe(draw(1));
});
