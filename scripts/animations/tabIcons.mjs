import {
  animation,
  bar,
  box,
  circle,
  fill,
  group,
  keys,
  line,
  outline,
  polygon,
  stroke,
  trim,
} from './lottie.mjs';

// One family: lines of one width in a box of 44, and a tint that fills the icon of the open tab.
const size = 44;
const frames = 36;
const width = 2;

const tint = (from = 4) =>
  keys([
    [from, 0],
    [from + 16, 30],
  ]);

const houseWalls = [
  [22, 9.4, 2.6],
  [34.2, 19.8, 2.6],
  [34.2, 34, 4],
  [9.8, 34, 4],
  [9.8, 19.8, 2.6],
];
const hop = {
  anchor: [22, 34],
  scale: keys([
    [0, [100, 100]],
    [7, [104, 91]],
    [16, [97, 106]],
    [25, [101, 98]],
    [34, [100, 100]],
  ]),
};

const house = animation(size, frames, [
  {
    name: 'stroke-door',
    shapes: [group('Group 1', [polygon(box([18.6, 25], [6.8, 9], 1.8)), fill()])],
    anchor: [22, 34],
    scale: keys([
      [4, [100, 100]],
      [12, [100, 70]],
      [22, [100, 112]],
      [32, [100, 100]],
    ]),
  },
  {
    name: 'stroke-house',
    shapes: [group('Group 1', [outline(houseWalls, width), fill()])],
    ...hop,
  },
  {
    name: 'house-filler',
    shapes: [group('Rectangle 1', [polygon(houseWalls), fill()])],
    ...hop,
    opacity: tint(),
  },
]);

const bellBody = [
  [30, 9.5, 7.8],
  [30.6, 25, 4],
  [34, 30.5, 1.6],
  [10, 30.5, 1.6],
  [13.4, 25, 4],
  [14, 9.5, 7.8],
];
const clapper = [
  [18.2, 32.2, 0.5],
  [25.8, 32.2, 0.5],
  [24.8, 35.6, 2.4],
  [19.2, 35.6, 2.4],
];
const swing = (delay, strength) => ({
  anchor: [22, 9.5],
  rotation: keys([
    [delay, 0],
    [delay + 5, 15 * strength],
    [delay + 12, -12 * strength],
    [delay + 19, 8 * strength],
    [delay + 25, -4 * strength],
    [delay + 31, 0],
  ]),
});

const bell = animation(size, frames, [
  {
    name: 'bell-stroke',
    shapes: [
      group('Group 1', [outline(bellBody, width), fill()], swing(0, 1)),
      group('Group 1', [polygon(clapper), fill()], swing(2, 1.15)),
    ],
  },
  {
    name: 'bell-fill',
    shapes: [group('Rectangle 1', [polygon(bellBody), fill()], swing(0, 1))],
    opacity: tint(),
  },
]);

const menuBar = (name, y, delay, openWidth) => ({
  name,
  shapes: [group('Group 1', [bar([10.5, y - 1.2], [23, 2.4]), fill()])],
  anchor: [10.5, y],
  scale: keys([
    [delay, [100, 100]],
    [delay + 9, [45, 110]],
    [delay + 19, [openWidth + 6, 125]],
    [delay + 26, [openWidth, 125]],
  ]),
});

const menu = animation(size, frames, [
  menuBar('top', 14, 0, 100),
  menuBar('middle', 22, 4, 72),
  menuBar('bottom', 30, 8, 100),
]);

const purse = box([9.4, 16], [25.2, 18], 4);
const clasp = box([25.4, 20.6], [11.2, 8.8], 3);

/** Grows out of the wallet's upper edge. */
const rise = (delay) => ({
  anchor: [22, 16.6],
  scale: keys([
    [delay, [100, 0]],
    [delay + 13, [100, 118]],
    [delay + 21, [100, 100]],
  ]),
});
const firstNote = box([12.2, 7.6], [13.6, 9.8], 2);
const secondNote = box([24.2, 11.4], [8.2, 6], 1.8);
const stitch = (x) => [bar([x, 29.8], [2.2, 1.2]), fill()];
const nudge = {
  anchor: [22, 34],
  scale: keys([
    [0, [100, 100]],
    [8, [103, 93]],
    [17, [98, 104]],
    [26, [100, 100]],
  ]),
};

const wallet = animation(size, frames, [
  {
    name: 'Stroke',
    shapes: [
      group('Group 1', [outline(purse, width), fill()]),
      group('Group 2', [outline(clasp, 1.7), fill()]),
      group('Group 3', [circle([30.2, 25], 1.2), fill()]),
    ],
    ...nudge,
  },
  {
    name: 'Fill',
    shapes: [
      group('Group 1', [bar([13, 19.4], [9, 1.2]), fill()]),
      ...[12.8, 16.3, 19.8, 23.3, 26.8].map((x, index) => group(`Group ${index + 2}`, stitch(x))),
    ],
    ...nudge,
    opacity: tint(),
  },
  {
    name: 'Bg',
    shapes: [
      group('Group 1', [polygon(purse), fill()]),
      group('Shape 1', [polygon(clasp), fill()]),
    ],
    ...nudge,
    opacity: tint(),
  },
  { name: 'Paper_1', shapes: [group('Group 1', [outline(firstNote, 1.6), fill()])], ...rise(4) },
  { name: 'Paper_2', shapes: [group('Group 1', [outline(secondNote, 1.6), fill()])], ...rise(9) },
  {
    name: 'Paper_hide',
    shapes: [
      group('Group 1', [polygon(firstNote), fill()]),
      group('Group 2', [bar([14.8, 10.8], [5, 1.2]), fill()]),
    ],
    ...rise(4),
    opacity: 18,
  },
]);

const graphBar = (letter, x, height, delay) => {
  const shape = box([x, 34 - height], [6.2, height], 1.8);
  const grow = {
    anchor: [x, 34],
    scale: keys([
      [delay, [100, 100]],
      [delay + 8, [100, 45]],
      [delay + 19, [100, 108]],
      [delay + 26, [100, 100]],
    ]),
  };
  return [
    {
      name: `graph ${letter} stroke Outlines`,
      shapes: [group('Group 1', [outline(shape, width), fill()])],
      ...grow,
    },
    {
      name: `st2 graph ${letter} fill Outlines`,
      shapes: [
        group('Group 1', [polygon(shape), fill()]),
        group('Group 2', [bar([x + 1, 33 - height / 2], [4.2, height / 2]), fill()]),
      ],
      ...grow,
      opacity: tint(delay + 4),
    },
  ];
};

const investment = animation(size, frames, [
  {
    name: 'stroke thin Outlines',
    shapes: [
      group('Group 1', [
        line([10.6, 18.4], [18, 13.4], [24, 16.2], [33.4, 9.4]),
        trim(
          0,
          keys([
            [0, 100],
            [6, 0],
            [30, 100],
          ]),
        ),
        stroke(width),
      ]),
    ],
  },
  ...graphBar('A', 9.4, 10, 0),
  ...graphBar('B', 18.9, 12.6, 4),
  ...graphBar('C', 28.4, 17.6, 8),
]);

const speech = [
  [9.4, 10, 5],
  [34.6, 10, 5],
  [34.6, 29, 5],
  [22, 29, 1],
  [15, 35.2, 1],
  [15, 29, 0.8],
  [9.4, 29, 5],
];
const pop = {
  anchor: [15, 35],
  scale: keys([
    [0, [100, 100]],
    [8, [92, 92]],
    [18, [105, 105]],
    [27, [100, 100]],
  ]),
};
const textLine = (name, groupName, y, length, motion) => ({
  name,
  shapes: [group(groupName, [bar([15, y - 1], [length, 2]), fill()])],
  anchor: [15, y],
  ...motion,
});
const erase = {
  opacity: keys([
    [0, 100],
    [7, 0],
  ]),
};
const write = (delay) => ({
  scale: keys([
    [delay, [0, 100]],
    [delay + 14, [100, 100]],
  ]),
});

const bubble = animation(size, frames, [
  textLine('White Line', 'Fill 4', 16.8, 14, erase),
  textLine('White Line 2', 'Fill 6', 22, 9, erase),
  textLine('Black Line', 'Fill 4', 16.8, 14, write(8)),
  textLine('Black Line 2', 'Fill 6', 22, 9, write(18)),
  { name: 'White_Outline', shapes: [group('Fill 1', [outline(speech, width), fill()])], ...pop },
  {
    name: 'Black_Fill',
    shapes: [group('Fill 1', [polygon(speech), fill()])],
    ...pop,
    opacity: tint(),
  },
]);

export const tabIcons = { house, bell, menu, wallet, investment, bubble };
