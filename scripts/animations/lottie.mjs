// Building blocks of Lottie documents. Colours are drawn black; the app puts the bank's into them.

const still = (value) => ({ a: 0, k: value });

const smooth = { o: { x: 0.4, y: 0 }, i: { x: 0.3, y: 1 } };

/** A value that changes with time: [frame, value] pairs, eased between them. */
export const keys = (pairs, { o, i } = smooth) => ({
  a: 1,
  k: pairs.map(([t, value], index) => ({
    t,
    s: [value].flat(),
    ...(index < pairs.length - 1 && { o, i }),
  })),
});

export const linear = { o: { x: 0.5, y: 0.5 }, i: { x: 0.5, y: 0.5 } };

const property = (value) => (value?.a === 1 ? value : still(value));

const transform = ({
  anchor = [0, 0],
  position = anchor,
  scale = [100, 100],
  rotation = 0,
  opacity = 100,
}) => ({
  a: property(anchor),
  p: property(position),
  s: property(scale),
  r: property(rotation),
  o: property(opacity),
});

export const group = (name, items, motion = {}) => ({
  ty: 'gr',
  nm: name,
  it: [...items.flat(), { ty: 'tr', ...transform(motion) }],
});

/** Parts of the shape that lie inside another part stay empty. */
export const fill = () => ({ ty: 'fl', c: still([0, 0, 0, 1]), o: still(100), r: 2 });

export const stroke = (width, opacity = 100) => ({
  ty: 'st',
  c: still([0, 0, 0, 1]),
  o: still(opacity),
  w: still(width),
  lc: 2,
  lj: 2,
});

export const trim = (start, end) => ({
  ty: 'tm',
  s: property(start),
  e: property(end),
  o: still(0),
  m: 1,
});

export const circle = (center, radius) => ({
  ty: 'el',
  d: 1,
  p: still(center),
  s: still([radius * 2, radius * 2]),
});

export const bar = ([x, y], [width, height], radius = Math.min(width, height) / 2) => ({
  ty: 'rc',
  d: 1,
  p: still([x + width / 2, y + height / 2]),
  s: still([width, height]),
  r: still(radius),
});

export const line = (...points) => {
  const none = points.map(() => [0, 0]);
  return { ty: 'sh', ks: still({ c: false, v: points, i: none, o: none }) };
};

const round = (vector) => vector.map((value) => Math.round(value * 100) / 100);

/** Moves every side of a polygon inwards. A point is [x, y, corner radius]. */
const inset = (points, distance) => {
  const count = points.length;
  const sides = points.map(([x, y], index) => {
    const [nextX, nextY] = points[(index + 1) % count];
    const length = Math.hypot(nextX - x, nextY - y);
    const [dx, dy] = [(nextX - x) / length, (nextY - y) / length];
    return { x: x - dy * distance, y: y + dx * distance, dx, dy };
  });
  return points.map(([, , radius = 0], index) => {
    const before = sides[(index + count - 1) % count];
    const after = sides[index];
    const turn = before.dx * after.dy - before.dy * after.dx;
    const along = ((after.x - before.x) * after.dy - (after.y - before.y) * after.dx) / turn;
    return [
      before.x + before.dx * along,
      before.y + before.dy * along,
      Math.max(0.3, radius - Math.sign(turn) * distance),
    ];
  });
};

/** A polygon with rounded corners, its points given clockwise as [x, y, corner radius]. */
export const polygon = (points) => {
  const vertices = points.flatMap(([x, y, radius = 0], index) => {
    const toward = (other) => {
      const length = Math.hypot(other[0] - x, other[1] - y);
      return [(other[0] - x) / length, (other[1] - y) / length];
    };
    const back = toward(points[(index + points.length - 1) % points.length]);
    const on = toward(points[(index + 1) % points.length]);
    const angle = Math.acos(back[0] * on[0] + back[1] * on[1]);
    const cut = radius / Math.tan(angle / 2);
    const handle = (4 / 3) * Math.tan((Math.PI - angle) / 4) * radius;
    const at = (direction) => [x + direction[0] * cut, y + direction[1] * cut];
    return [
      { v: at(back), i: [0, 0], o: [-back[0] * handle, -back[1] * handle] },
      { v: at(on), i: [-on[0] * handle, -on[1] * handle], o: [0, 0] },
    ];
  });
  const pick = (key) => vertices.map((vertex) => round(vertex[key]));
  return { ty: 'sh', ks: still({ c: true, v: pick('v'), i: pick('i'), o: pick('o') }) };
};

/** The line along a polygon's inner edge, as a shape to fill. */
export const outline = (points, width) => [polygon(points), polygon(inset(points, width))];

export const box = ([x, y], [width, height], radius) => [
  [x, y, radius],
  [x + width, y, radius],
  [x + width, y + height, radius],
  [x, y + height, radius],
];

/** Layers are given from the top one down. A layer may exist for a part of the time only. */
export const animation = (size, frames, layers) => ({
  v: '5.12.1',
  fr: 60,
  ip: 0,
  op: frames,
  w: size,
  h: size,
  ddd: 0,
  assets: [],
  layers: layers.map(({ name, shapes, from = 0, to = frames + 1, ...motion }, index) => ({
    ty: 4,
    ind: index + 1,
    nm: name,
    ip: from,
    op: to,
    st: 0,
    sr: 1,
    bm: 0,
    ks: transform(motion),
    shapes,
  })),
});
