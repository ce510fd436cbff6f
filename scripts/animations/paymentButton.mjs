import { animation, circle, fill, group, keys, line, stroke, trim } from './lottie.mjs';

// These four lie on each other and are all drawn all the time. So each is empty where another one
// has the stage: the pending cycle at both ends, the arrow's way out at its end, success at its start.
const size = 54;
const width = 3;
const ring = circle([27, 27], 15);
const target = (...items) => [group('target-group', items)];

const tip = line([21, 17], [31, 27], [21, 37]);

const shortenArrow = {
  position: keys([
    [0, [6, 0]],
    [54, [1, 0]],
  ]),
};

const transferSwipe = animation(size, 60, [
  { name: 'arrow-tip', shapes: target(tip, stroke(width)), ...shortenArrow },
  {
    name: 'arrow-transtion-to-pending',
    shapes: target(
      line([9, 27], [30.5, 27]),
      trim(
        keys([
          [0, 0],
          [46, 100],
        ]),
        100,
      ),
      stroke(width),
    ),
    to: 46,
    ...shortenArrow,
  },
]);

const transferSwipePending = animation(size, 60, [
  {
    name: 'arrow-pointer',
    shapes: target(tip, stroke(width)),
    anchor: [27, 27],
    position: keys([
      [0, [28, 27]],
      [22, [36, 27]],
    ]),
    scale: keys([
      [0, [100, 100]],
      [22, [20, 20]],
    ]),
    opacity: keys([
      [10, 100],
      [22, 0],
    ]),
    to: 22,
  },
  {
    name: 'arrow-transtion-to-pending',
    shapes: target(
      ring,
      trim(
        keys([
          [14, 25],
          [59, 100],
        ]),
        keys([
          [14, 25],
          [44, 100],
        ]),
      ),
      stroke(width),
    ),
    from: 15,
    to: 59,
  },
]);

const head = [
  [0, 0],
  [58, 100],
];
const tail = [
  [26, 0],
  [88, 100],
];

const transferPending = animation(size, 90, [
  {
    name: 'bullet',
    shapes: target(circle([27, 12], 3), fill()),
    anchor: [27, 27],
    rotation: keys(head.map(([frame, share]) => [frame, share * 3.6])),
    opacity: keys([
      [0, 0],
      [8, 100],
    ]),
    from: 1,
    to: 88,
  },
  {
    name: 'spinner',
    shapes: target(ring, trim(keys(tail), keys(head)), stroke(width)),
    from: 1,
    to: 88,
  },
]);

const settle = {
  anchor: [27, 27],
  scale: keys([
    [26, [100, 100]],
    [38, [109, 109]],
    [54, [100, 100]],
  ]),
};

const transferSuccess = animation(size, 60, [
  {
    name: 'success',
    shapes: target(
      line([20, 27.6], [25, 32.6], [34.4, 22]),
      trim(
        0,
        keys([
          [22, 0],
          [42, 100],
        ]),
      ),
      stroke(width),
    ),
    from: 23,
    ...settle,
  },
  {
    name: 'success',
    shapes: target(
      ring,
      trim(
        0,
        keys([
          [0, 0],
          [30, 100],
        ]),
      ),
      stroke(width),
    ),
    from: 1,
    ...settle,
  },
]);

export const paymentButton = {
  transferSwipe,
  transferSwipePending,
  transferPending,
  transferSuccess,
};
