import { screen, waitFor } from '@testing-library/react';

/** The elements with a text on the screen that is seen: those behind it stay drawn, and may show the same. */
export const getSeen = (text: string) =>
  screen.queryAllByText(text).filter((element) => !element.closest('[aria-hidden="true"]'));

export const findSeen = async (text: string) => {
  await waitFor(() => expect(getSeen(text)).not.toHaveLength(0));
  return getSeen(text).at(-1) as HTMLElement;
};
