/*
 * Checks what `FadeGroup` draws while its children leave, and whether they keep their state while
 * hidden. The tests rerender one tree with `show` switched, and small components report when they
 * are drawn or mounted.
 */
import { render, screen } from '@testing-library/react';
import { useState } from 'react';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { FadeGroup } from './FadeGroup';

/**
 * Reports each render, so even a count that never stays on the screen is noticed.
 */
const Counter = ({ count, onDraw }: { count: number; onDraw: (count: number) => void }) => {
  onDraw(count);
  return <TextPlain text={`${count} messages`} />;
};

// Under test, fades end as soon as they begin.
test('what fades out is drawn as it was, and then taken down', () => {
  const onDraw = jest.fn();
  const draw = (count: number) => (
    <FadeGroup show={count > 0}>
      <Counter count={count} onDraw={onDraw} />
    </FadeGroup>
  );
  const { rerender } = render(draw(2));
  rerender(draw(0));
  expect(screen.queryByText(/messages/)).toBeNull();
  // The owner already passes a count of 0, but the children last shown are drawn instead.
  expect(onDraw).not.toHaveBeenCalledWith(0);

  rerender(draw(3));
  expect(screen.getByText('3 messages').closest('[aria-hidden="true"]')).toBeNull();
});

let mounts = 0;
const Form = () => {
  // The initial function runs once per mount, so a higher number means that the form was built
  // anew and its state lost.
  const [number] = useState(() => {
    mounts += 1;
    return mounts;
  });
  return <TextPlain text={`form ${number}`} />;
};

test.each([
  [false, 'form 2'],
  [true, 'form 1'],
])('with keepChildStaged %s a form that was hidden is %s', (keepChildStaged, expected) => {
  // The counter is shared by both cases, so each starts it again.
  mounts = 0;
  const draw = (show: boolean) => (
    <FadeGroup show={show} keepChildStaged={keepChildStaged}>
      <Form />
    </FadeGroup>
  );
  const { rerender } = render(draw(true));
  rerender(draw(false));
  rerender(draw(true));
  expect(screen.getByText(expected)).toBeTruthy();
});
