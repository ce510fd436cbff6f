// The bank's own mark, and plain word marks of the companies that the app links to.
import { filled } from '../shapes.mjs';

const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const word = (text, { x, y, size, weight = 900, color = '#222', anchor = 'middle', length }) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}"${length ? ` textLength="${length}" lengthAdjust="spacingAndGlyphs"` : ''}>${text}</text>`;

/** A mountain and its reflection in a tarn, in a square of 100. */
export const bankMark = (color) => `<g fill="${color}">
  <path d="M12 49L38 17a5 5 0 0 1 7.7 0L56 30l5.3 -6a5 5 0 0 1 7.5 0L89 49z"/>
  <path d="M12 57H89L78 70H23z" opacity=".75"/>
  <path d="M30 76.500H71L61 88H40z" opacity=".5"/>
</g>`;

const appIcon = svg(
  100,
  100,
  `<path d="M0 0h100v100H0z" fill="#16614c"/>
  <g transform="translate(14 12.5) scale(.72)">${bankMark('#fff')}</g>`,
);

/** Android cuts the icon into a shape of its own, and moves this before the ground. */
const appIconMark = svg(
  100,
  100,
  `<g transform="translate(27 26) scale(.46)">${bankMark('#fff')}</g>`,
);

/** Android draws only its shape, in a colour of its own. */
const notificationIcon = svg(
  100,
  100,
  `<g transform="translate(-8 -3) scale(1.15)">${bankMark('#fff')}</g>`,
);

const splash = svg(
  390,
  844,
  `<path d="M0 0h390v844H0z" fill="#16614c"/>
  <g transform="translate(135 350) scale(1.2)">${bankMark('#fff')}</g>`,
);

const house = svg(
  47,
  56,
  `<path d="M4 26L23.5 8L43 26V51a2 2 0 0 1 -2 2H6a2 2 0 0 1 -2 -2z" fill="#f1ece2"/>
  <path d="M31.5 6h5v9l-5 -4.600z" fill="#8a7e73"/>
  <path d="M2.5 27L23.5 7.500L44.5 27" fill="none" stroke="#16614c" stroke-width="4" stroke-linecap="round" stroke-linejoin="round"/>
  <path d="M19 53V40a2 2 0 0 1 2 -2h5a2 2 0 0 1 2 2v13z" fill="#16614c"/>
  <path d="M10 30h6v6h-6zM31 30h6v6h-6z" fill="#1cb78d"/>`,
);

const company = (text, width, height, color, options = {}) =>
  svg(
    width,
    height,
    word(text, { x: width / 2, y: height * 0.74, size: height * 0.78, color, ...options }),
  );

const brf = svg(
  142,
  23,
  `<rect width="142" height="23" rx="4" fill="#7a1f3d"/>
  <path d="M41 11.500L48.500 5L56 11.500V18.500h-15z" fill="#fff"/>
  ${word('BRF', { x: 62, y: 18, size: 18, color: '#fff', anchor: 'start' })}`,
);

/** A card without a picture of its own, in the phone's wallet. */
const plainCard = svg(
  384,
  242,
  `<linearGradient id="ground" x2="1" y2="1"><stop stop-color="#586b7a"/><stop offset="1" stop-color="#2c3743"/></linearGradient>
  <path d="M0 0h384v242H0z" fill="url(#ground)"/>
  <path d="M0 180C90 150 210 210 384 150V242H0z" fill="#fff" opacity=".08"/>`,
);

const apple = (x, y, scale, color) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${filled('brand-apple')().replaceAll('#000', color)}</g>`;

const google = (x, y, scale, color) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${filled('brand-google')().replaceAll('#000', color)}</g>`;

/** A badge of 39 by 28 with rounded corners. */
const wallet = (content) =>
  svg(
    39,
    28,
    `<rect x=".75" y=".75" width="37.5" height="26.5" rx="4.5" fill="#fff" stroke="#222" stroke-width="1"/>${content}`,
  );

const twoLines = (first, second) =>
  wallet(
    word(first, { x: 19.5, y: 13, size: 8 }) +
      word(second, { x: 19.5, y: 21.5, size: 7.5, weight: 700 }),
  );

const withLogo = (logo) =>
  wallet(logo + word('Pay', { x: 16.5, y: 18.8, size: 12, weight: 700, anchor: 'start' }));

const addButton = (logo, first, second) =>
  svg(
    165,
    51,
    `<rect width="165" height="51" rx="6"/><rect x="12" y="13" width="33" height="25" rx="4" fill="#fff"/>${logo}
    ${word(first, { x: 54, y: 21, size: 11, weight: 400, color: '#fff', anchor: 'start' })}
    ${word(second, { x: 54, y: 38, size: 16, weight: 700, color: '#fff', anchor: 'start' })}`,
  );

const addTexts = { DK: 'Føj til', NO: 'Legg til i', SE: 'Lägg till i', EN: 'Add to' };

const addButtons = Object.fromEntries(
  Object.entries(addTexts).flatMap(([country, text]) => [
    [
      `apple-wallet-buttons/Add_to_Apple_Wallet_${country}`,
      { svg: addButton(apple(17.5, 14.5, 0.9, '#000'), text, 'Apple Wallet'), width: 495 },
    ],
    [
      `google-pay-buttons/Add-to-Google-Pay-${country}`,
      { svg: addButton(google(18, 15, 0.88, '#000'), text, 'Google Pay'), width: 495 },
    ],
  ]),
);

const charSlot = svg(
  40,
  55,
  '<rect x="1" y="1" width="38" height="53" rx="7" fill="#fff" stroke="#cfcfcf" stroke-width="1.5"/>',
);

export const marks = {
  'app/app-icon': { svg: appIcon, width: 1024 },
  'app/app-icon-mark': { svg: appIconMark, width: 1024 },
  'app/notification-icon': { svg: notificationIcon, width: 96 },
  'app/splash': { svg: splash, width: 1170 },
  'char-slot/char-slot-bg': { svg: charSlot, width: 160 },
  'wallet-icon/payment-logo-applepay': { svg: withLogo(apple(3.3, 6, 0.58, '#222')), width: 312 },
  'wallet-icon/payment-logo-googlepay': { svg: withLogo(google(4, 7.5, 0.54, '#222')), width: 156 },
  'wallet-icon/fitbitpay': { svg: twoLines('fitbit', 'pay'), width: 156 },
  'wallet-icon/garminpay': { svg: twoLines('GARMIN', 'PAY'), width: 156 },
  'wallet-icon/samsungpay': { svg: twoLines('Samsung', 'Pay'), width: 156 },
  ...addButtons,
  'loans/zodarivorev': {
    svg: company('Zodarivorev', 80, 23, '#16614c', { length: 78, size: 15 }),
    width: 320,
  },
  'loans/dlr-kredit': {
    svg: company('DLR Kredit', 80, 23, '#1d3f72', { length: 78, size: 16 }),
    width: 320,
  },
  'payment-card/card-art': { svg: plainCard, width: 384 },
  'loans/brf': { svg: brf, width: 568 },
  'loans/house': { svg: house, width: 188 },
  'insurance/psk-logo': {
    svg: company('PSK Forsikring', 124, 22, '#8a3b12', { length: 122, size: 17 }),
    width: 496,
  },
  'menu/pensionsinfo': {
    svg: company('PensionsInfo', 430, 77, '#1d3f72', { size: 70, length: 424 }),
    width: 430,
  },
  'menu/eboks': {
    svg: company('e-Boks', 400, 111, '#b3201f', { size: 118, length: 392, y: 92 }),
    width: 400,
  },
  'menu/Velto_4x': {
    svg: company('Velto', 576, 576, '#16614c', { size: 210, y: 360 }),
    width: 576,
  },
  'investment/cboe-logo': { svg: company('Cboe', 90, 30, '#222', { size: 25 }), width: 360 },
};
