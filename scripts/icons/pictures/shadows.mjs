// Soft shadows under shapes that move. Each is drawn as part of a larger one, so that neighbours
// meet without a seam.

const softShadow = ({
  box: [x, y, width, height],
  shape,
  blur,
  opacity = 1,
  stretched = false,
}) => `
<svg xmlns="http://www.w3.org/2000/svg" viewBox="${x} ${y} ${width} ${height}" width="${width}" height="${height}"${stretched ? ' preserveAspectRatio="none"' : ''}>
  <filter id="soft" filterUnits="userSpaceOnUse" x="-400" y="-400" width="2400" height="2400">
    <feGaussianBlur stdDeviation="${blur}"/>
  </filter>
  <path d="${shape}" opacity="${opacity}" filter="url(#soft)"/>
</svg>`;

/** The wave that carries the approval knob: slopes 70 wide and 37 high beside a plateau of 400. */
const approvalWave = {
  shape: 'M-200 47H0C36 47 36 10 70 10H470C504 10 504 47 540 47H740V400H-200z',
  blur: 5,
};

/** The dashboard's tab bar with its slot, and the shadow of 10 above it. */
const tabBar = {
  shape: 'M-100 11H210C258 11 244 51 280 51C316 51 302 11 350 11H660V400H-100z',
  blur: 4,
};

/** A card of 262 with a margin of 20 for its shadow. */
const adviserCard = {
  shape:
    'M32 24H270a12 12 0 0 1 12 12V268a12 12 0 0 1 -12 12H32a12 12 0 0 1 -12 -12V36a12 12 0 0 1 12 -12z',
  blur: 6,
  opacity: 0.28,
};

const approvalTop = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 200">
  <linearGradient id="rise" x2="0" y2="1"><stop offset=".14" stop-opacity="0"/><stop offset=".33"/></linearGradient>
  <path d="M0 0h100v200H0z" fill="url(#rise)"/></svg>`;

export const shadows = {
  'swipe-approve/wave-shadow-center': { svg: approvalTop, width: 100 },
  'swipe-approve-v2/wave-shadow-left': {
    svg: softShadow({ ...approvalWave, box: [-30, 0, 100, 200] }),
    width: 200,
  },
  'swipe-approve-v2/wave-shadow-center': {
    svg: softShadow({ ...approvalWave, box: [220, 0, 100, 200] }),
    width: 200,
  },
  'swipe-approve-v2/wave-shadow-right': {
    svg: softShadow({ ...approvalWave, box: [470, 0, 100, 200] }),
    width: 200,
  },
  'drag-drop-wave/drag-drop-wave': {
    svg: softShadow({
      shape: 'M-100 16H1100V27H520C510 27 510 37 500 37C490 37 490 27 480 27H-100z',
      blur: 4,
      opacity: 0.5,
      box: [0, 0, 1000, 60],
    }),
    width: 1000,
  },
  'tab-bar/tabbar-dashboard-shadow': {
    svg: softShadow({ ...tabBar, box: [0, 0, 560, 168] }),
    width: 560,
  },
  'adviser-card/card-shadow-top': {
    svg: softShadow({ ...adviserCard, box: [0, 0, 302, 44] }),
    width: 604,
  },
  'adviser-card/card-shadow-center': {
    svg: softShadow({ ...adviserCard, box: [0, 130, 302, 44] }),
    width: 604,
  },
  'adviser-card/card-shadow-bottom': {
    svg: softShadow({ ...adviserCard, box: [0, 256, 302, 44] }),
    width: 604,
  },
};
