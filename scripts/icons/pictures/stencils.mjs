// Pictures of one colour that the app tints.

const lined = (viewBox, content) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}"><g fill="none" stroke="#000" stroke-width="1.5" stroke-linecap="round" stroke-linejoin="round">${content}</g></svg>`;

export const stencils = {
  /** A filled backspace key, 36 by 28 points. */
  'amount/delete-button-fill': {
    svg: '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 28"><path d="M13 4H32V24H13L4.5 14z" stroke="#000" stroke-width="7" stroke-linejoin="round"/></svg>',
    width: 144,
  },
  'payment-card/x4chip': {
    svg: lined(
      '0 0 26 23',
      '<rect x="1" y="1" width="24" height="21" rx="4"/><path d="M1 8h7.500v7H1M25 8h-7.500v7H25M8.5 8L11 5.500V1M17.5 8L15 5.500V1M8.5 15l2.5 2.500V22M17.5 15l-2.5 2.500V22"/>',
    ),
    width: 120,
  },
  /** A phone held to a terminal. */
  'wallet/tap-and-pay': {
    svg: lined(
      '0 0 24 24',
      '<path d="M4 7.500a1.5 1.5 0 0 1 1.5 -1.500h5a1.5 1.5 0 0 1 1.5 1.500v11a1.5 1.5 0 0 1 -1.5 1.500h-5a1.5 1.5 0 0 1 -1.5 -1.500zM7.5 17.500h1M15 10.500a5 5 0 0 1 0 5M17.5 8.500a9 9 0 0 1 0 9M20 6.500a13 13 0 0 1 0 13"/>',
    ),
    width: 280,
  },
};
