import { render, screen } from '@testing-library/react';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { LoadView } from './LoadView';
import { getMotion, PendingSuccessSpinnerStatus } from './pendingSuccessMotion';

test.each([
  [{ loading: false, showError: false }, ['content']],
  [{ loading: true, showError: false }, []],
  [{ loading: true, showError: true }, ['failed']],
  [{ loading: false, showError: true }, ['failed']],
])('with %j a view shows %j', (state, expected) => {
  render(
    <LoadView {...state} errorMessage="failed">
      <TextPlain text="content" />
    </LoadView>,
  );
  expect(screen.queryAllByText(/content|failed/).map((text) => text.textContent)).toEqual(expected);
});

const { IDLE, PENDING, SUCCESS } = PendingSuccessSpinnerStatus;

test.each([
  ['begins to spin', undefined, PENDING, { from: 1, to: 2, duration: 1500, isRepeated: true }],
  ['spins again', SUCCESS, PENDING, { from: 1, to: 2, duration: 1500, isRepeated: true }],
  ['ends its turn with the mark', PENDING, SUCCESS, { to: 3, duration: 1800 }],
  ['draws the mark alone', IDLE, SUCCESS, { from: 2, to: 3, duration: 900 }],
  ['goes all the way back', SUCCESS, IDLE, { to: 0, duration: 3600 }],
  ['stays as it is', PENDING, PENDING, undefined],
  ['has nothing to show', undefined, IDLE, undefined],
] as const)('the spinner %s', (_, previous, status, expected) => {
  expect(getMotion(previous, status)).toEqual(expected);
});
