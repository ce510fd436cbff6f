/** 17 words, too many for one line. */
export const longTitle =
  'Long title lorem ipsum dolor sit amet consectetur adipisicing elit sed do eiusmod tempor incididunt ut labore.';

export const longParagraph =
  'Lorem ipsum dolor sit amet, consectetur adipisicing elit. Culpa excepteur sint occaecat cupidatat non proident sunt. Velit esse cillum dolore eu fugiat nulla pariatur duis aute. Ut enim ad minim veniam quis nostrud exercitation ullamco. Nisi ut aliquip ex ea commodo consequat irure.';

export const doNothing = () => undefined;
