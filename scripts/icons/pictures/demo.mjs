// Pictures that the demo bank's content and customers refer to by address.
import { outline } from '../shapes.mjs';
import { bankMark } from './marks.mjs';

const colors = {
  dark: '#123d32',
  green: '#16614c',
  bright: '#1cb78d',
  sand: '#e7e2d9',
  stone: '#cfc4ac',
  paper: '#fbfaf7',
};

const svg = (width, height, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}">${content}</svg>`;

const text = (content, x, y, size, { color = colors.dark, weight = 700, anchor = 'start' } = {}) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${color}" text-anchor="${anchor}">${content}</text>`;

const icon = (name, x, y, size, color) =>
  `<g transform="translate(${x} ${y}) scale(${size / 24})" fill="none" stroke="${color}" stroke-width="1.75" stroke-linecap="round" stroke-linejoin="round">${outline(name)()}</g>`;

const loginLogo = svg(
  100,
  100,
  `<g transform="translate(14 0) scale(.72)">${bankMark(colors.green)}</g>
  ${text('Tarn Bank', 50, 91, 17, { weight: 900, anchor: 'middle', color: colors.green })}`,
);

/** A payment card's face, 262 by 164 points. */
const cardFace = (ground, hills, mark) =>
  svg(
    262,
    164,
    `<path d="M0 0h262v164H0z" fill="${ground}"/>
    <path d="M0 118C50 92 92 128 140 106C186 86 216 60 262 74V164H0z" fill="${hills}" opacity=".55"/>
    <path d="M0 146C60 122 110 150 166 132C206 119 232 108 262 112V164H0z" fill="${hills}"/>
    <g transform="translate(214 12) scale(.34)">${bankMark(mark)}</g>`,
  );

/** A phone of 416 by 850 that shows a screen. */
const phone = (title, screen) =>
  svg(
    416,
    850,
    `<rect x="28" y="12" width="360" height="826" rx="48" fill="${colors.dark}"/>
    <rect x="39" y="23" width="338" height="804" rx="38" fill="${colors.sand}"/>
    <rect x="158" y="38" width="100" height="20" rx="10" fill="${colors.dark}"/>
    ${text(title, 208, 112, 24, { weight: 900, anchor: 'middle' })}${screen}`,
  );

const row = (y, name, amount, iconName) =>
  `<rect x="57" y="${y}" width="302" height="78" rx="14" fill="${colors.paper}"/>
  <circle cx="97" cy="${y + 39}" r="22" fill="${colors.green}"/>${icon(iconName, 85, y + 27, 24, '#fff')}
  ${text(name, 132, y + 34, 17)}${text(amount, 132, y + 59, 19, { weight: 900 })}`;

const transferSlide = phone(
  'Overfør',
  `${row(146, 'Lønkonto', '18.240,50', 'wallet')}
  ${icon('arrow-down', 190, 236, 36, colors.green)}
  ${row(284, 'Opsparing', '64.900,00', 'pig-money')}
  ${text('1.250,00', 208, 482, 56, { weight: 900, anchor: 'middle' })}
  ${text('DKK', 208, 520, 20, { anchor: 'middle' })}
  <rect x="57" y="700" width="302" height="74" rx="37" fill="${colors.green}"/>
  <circle cx="94" cy="737" r="30" fill="#fff"/>${icon('arrow-right', 78, 721, 32, colors.green)}
  ${text('Godkend', 222, 745, 22, { color: '#fff', anchor: 'middle' })}`,
);

const accountsSlide = phone(
  'Mine konti',
  `${text('18.240,50', 208, 206, 56, { weight: 900, anchor: 'middle' })}
  ${text('Lønkonto', 208, 240, 20, { anchor: 'middle' })}
  ${icon('star', 192, 262, 32, colors.green)}
  ${row(330, 'Budget', '6.415,75', 'home')}${row(422, 'Opsparing', '64.900,00', 'pig-money')}
  ${row(514, 'Ferie', '12.300,00', 'plane-departure')}${row(606, 'Fælles', '3.120,25', 'users')}`,
);

const step = (y, title, iconName, done) =>
  `<rect x="57" y="${y}" width="302" height="92" rx="14" fill="${colors.paper}"/>
  ${icon(iconName, 76, y + 28, 36, colors.green)}${text(title, 130, y + 53, 19)}
  <circle cx="324" cy="${y + 46}" r="17" fill="${done ? colors.bright : colors.stone}"/>
  ${done ? icon('check', 313, y + 35, 22, '#fff') : ''}`;

const startSlide = phone(
  'Kom godt i gang',
  `${step(160, 'Vælg en pinkode', 'lock', true)}${step(268, 'Vælg dine konti', 'star', true)}
  ${step(376, 'Gem modtagere', 'users', true)}${step(484, 'Få besked', 'bell', false)}
  <rect x="57" y="700" width="302" height="74" rx="37" fill="${colors.green}"/>
  ${text('Start', 208, 745, 22, { color: '#fff', anchor: 'middle' })}`,
);

const portrait = ({ ground, skin, hair, clothes, haircut }) =>
  svg(
    120,
    120,
    `<path d="M0 0h120v120H0z" fill="${ground}"/><path d="${haircut}" fill="${hair}"/>
    <path d="M14 124C14 98 36 88 60 88C84 88 106 98 106 124z" fill="${clothes}"/>
    <path d="M50 70h20v20a10 8 0 0 1 -20 0z" fill="${skin}"/>
    <path d="M39 50a21 25 0 1 0 42 0a21 25 0 1 0 -42 0" fill="${skin}"/>
    <path d="M37 50C37 26 48 20 60 20C74 20 83 28 83 50C80 42 74 37 66 36C56 40 44 40 37 50z" fill="${hair}"/>
    <path d="M52 60q8 7 16 0" fill="none" stroke="#5b3a2e" stroke-width="2" stroke-linecap="round"/>
    <circle cx="52" cy="50" r="2" fill="#3a2a24"/><circle cx="68" cy="50" r="2" fill="#3a2a24"/>`,
  );

const shortHair = 'M37 50C37 26 48 19 60 19C74 19 83 26 83 50z';
const longHair = 'M34 92C30 60 32 19 60 19C88 19 90 60 86 92z';

const landscape = svg(
  100,
  100,
  `<path d="M0 0h100v100H0z" fill="${colors.sand}"/><circle cx="74" cy="26" r="10" fill="#fbaf33"/>
  <path d="M0 66L30 34L52 58L64 46L100 72V100H0z" fill="${colors.green}"/>
  <path d="M0 76C20 70 40 80 62 74C80 69 90 74 100 72V100H0z" fill="${colors.bright}"/>`,
);

const bill = svg(
  100,
  141,
  `<path d="M0 0h100v141H0z" fill="#fff"/><g transform="translate(8 8) scale(.14)">${bankMark(colors.green)}</g>
  ${text('Faktura', 10, 38, 9, { weight: 900 })}
  <g stroke="#b9bdbf" stroke-width="1.6">${[48, 54, 60, 74, 82, 90, 98].map((y) => `<path d="M10 ${y}H${y < 65 ? 48 : 70}M${y < 65 ? 90 : 78} ${y}H90"/>`).join('')}</g>
  <path d="M10 108H90" stroke="#222" stroke-width=".8"/>
  ${text('I alt', 10, 118, 6)}${text('1.875,00 DKK', 90, 118, 6, { anchor: 'end' })}`,
);

const badge = (iconName, color) => svg(24, 24, badgeContent(iconName, color));
const badgeContent = (iconName, color) =>
  `<path d="M0 0h24v24H0z" fill="${color}"/>${icon(iconName, 5.5, 5.5, 13, '#fff')}`;

const wordMark = (name, color) =>
  svg(
    100,
    100,
    `<rect x="4" y="26" width="92" height="48" rx="10" fill="${color}"/>
    ${text(name, 50, 58, 23, { color: '#fff', weight: 900, anchor: 'middle' })}`,
  );

const paymentLook = ['arrows-exchange', '#7d8a86'];

export const demoPictures = {
  'login-logo': { svg: loginLogo, width: 400 },
  'onboarding-1': { svg: transferSlide, width: 624 },
  'onboarding-2': { svg: accountsSlide, width: 624 },
  'onboarding-3': { svg: startSlide, width: 624 },
  'card-bg-mock-light': { svg: cardFace(colors.sand, colors.stone, colors.green), width: 786 },
  'card-bg-mock-dark': { svg: cardFace(colors.dark, colors.green, '#fff'), width: 786 },
  'card-bg-mock-master': { svg: cardFace('#bfe9dc', '#8fd6c1', colors.dark), width: 786 },
  'advisor-1': {
    svg: portrait({
      ground: colors.sand,
      skin: '#f2cdb0',
      hair: '#b98a4a',
      clothes: '#33475b',
      haircut: shortHair,
    }),
    width: 360,
  },
  'advisor-2': {
    svg: portrait({
      ground: '#d6e7e0',
      skin: '#eebf9f',
      hair: '#7a4a2b',
      clothes: colors.green,
      haircut: longHair,
    }),
    width: 360,
  },
  'advisor-3': {
    svg: portrait({
      ground: '#dfe3ea',
      skin: '#a86f4c',
      hair: '#2a201c',
      clothes: '#8a3b52',
      haircut: longHair,
    }),
    width: 360,
  },
  picture: { svg: landscape, width: 212 },
  bill: { svg: bill, width: 500 },
  'other-bank': { svg: badge('building-bank', '#33475b'), width: 168 },
  payment: { svg: badge(...paymentLook), width: 168 },
  bankid: { svg: wordMark('BankID', '#33475b'), width: 400 },
  mitid: { svg: wordMark('MitID', '#1d4fa3'), width: 400 },
};

/** Looks of the logo service's answers, by payment type and category. */
const logos = {
  'UNKNOWN-7512': ['car', '#33475b'],
  'SHARE--': ['chart-line', colors.green],
  'FUND--': ['chart-pie', '#8a6a2f'],
  'BOND--': ['certificate', '#33475b'],
  'OTHER--': ['chart-bar', '#6b5b7b'],
};

/** One file for all logos: the part of the address behind the "#" chooses which is seen. */
export const merchantLogos = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24">
<style>.logo{display:none}.logo:target{display:inline}</style>
${badgeContent(...paymentLook)}
${Object.entries(logos)
  .map(([id, look]) => `<g id="${id}" class="logo">${badgeContent(...look)}</g>`)
  .join('\n')}
</svg>
`;
