import { animation, circle, fill, group, keys, linear, stroke, trim } from './lottie.mjs';

const swingOut = { o: { x: 0.2, y: 0.6 }, i: { x: 0.6, y: 1 } };
const swingBack = { o: { x: 0.4, y: 0 }, i: { x: 0.8, y: 0.4 } };

/** Balls on threads: the outer ones take turns, the inner ones pass the push on. */
const ball = (x, motion = {}) => ({
  name: 'circle',
  shapes: [group('Group 1', [circle([x, 54], 8), fill()])],
  anchor: [x, 8],
  ...motion,
});

const swing = (angle, from) => {
  const out = keys([
    [from, 0],
    [from + 20, angle],
    [from + 40, 0],
  ]);
  Object.assign(out.k[0], swingOut);
  Object.assign(out.k[1], swingBack);
  return { rotation: out };
};

const pendul = animation(100, 80, [
  ball(26, swing(22, 0)),
  ball(42),
  ball(58),
  ball(74, swing(-22, 40)),
]);

const turn = {
  anchor: [22, 22],
  rotation: keys(
    [
      [0, 0],
      [60, 360],
    ],
    linear,
  ),
};

const secondarySpinner = animation(44, 60, [
  { name: 'bullet', shapes: [group('Group 1', [circle([22, 6], 3), fill()])], ...turn },
  {
    name: 'circle',
    shapes: [group('Group 1', [circle([22, 22], 16), trim(72, 100), stroke(2.6)])],
    ...turn,
  },
  { name: 'circle', shapes: [group('Group 1', [circle([22, 22], 16), stroke(2.6, 22)])] },
]);

export const spinners = { pendul, secondarySpinner };
