import dayjs from 'dayjs';

/** What the device keeps of the invitations so far. */
export type SplashShowings = { lastShownDate: string; shownCount: number };

const MAXIMUM_SHOWINGS = 3;

/** How often the current series has been shown, or nothing once it has been shown enough. */
export const getEarlierShowings = (
  showings: SplashShowings | null,
  now: string,
): number | undefined => {
  if (!showings || dayjs(now).diff(showings.lastShownDate, 'month', true) > 1) {
    return 0;
  }
  return showings.shownCount < MAXIMUM_SHOWINGS ? showings.shownCount : undefined;
};
