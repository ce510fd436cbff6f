import { getPositions } from './panelPositions';

const panels = [
  { key: 'A', headerHeight: 200, nextupHeight: 200 },
  { key: 'B', headerHeight: 100, nextupHeight: 60 },
  { key: 'C', headerHeight: 80, nextupHeight: 60 },
  { key: 'D', headerHeight: 120, nextupHeight: 60 },
];
const frameHeight = 800;

type Row = [state: string, position: number, headerOffsetY: number, stackedOffsetY: number];

test.each<{ current: number; completed: number; rows: Row[] }>([
  {
    current: 0,
    completed: 0,
    rows: [
      ['Open', 0, 0, 0],
      ['Nextup', 540, 200, 0],
      ['Inactive', 820, 260, 0],
      ['Inactive', 820, 260, 0],
    ],
  },
  {
    current: 0,
    completed: 2,
    rows: [
      ['Open', 0, 0, 0],
      ['Stacked', 360, 200, 140],
      ['Stacked', 360, 300, 60],
      ['Nextup', 360, 380, 0],
    ],
  },
  {
    current: 1,
    completed: 3,
    rows: [
      ['Open', 0, 0, 0],
      ['Open', 0, 200, 0],
      ['Stacked', 300, 300, 160],
      ['Stacked', 300, 380, 100],
    ],
  },
  {
    current: 2,
    completed: 0,
    rows: [
      ['Open', 0, 0, 0],
      ['Open', 0, 200, 0],
      ['Open', 0, 300, 0],
      ['Inactive', 820, 380, 0],
    ],
  },
])('panel $current is filled, $completed is the last complete one', (sample) => {
  const positions = getPositions(panels, sample.current, sample.completed, frameHeight);
  expect(
    positions.map((panel) => [
      panel.positionState,
      panel.position,
      panel.headerOffsetY,
      panel.stackedOffsetY,
    ]),
  ).toEqual(sample.rows);
});
