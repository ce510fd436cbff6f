import dayjs from 'dayjs';

/** The time since the year began, in few characters: customers read it to the bank's support. */
export const generateTrackingSessionId = (now = Date.now()): string =>
  (now - dayjs(now).startOf('year').valueOf()).toString(36);

export const createTrackingSession = () => {
  let id = generateTrackingSessionId();
  return {
    valueOf: () => id,
    /** What follows belongs to a new session. */
    end: () => {
      id = generateTrackingSessionId();
    },
  };
};

/** One for the whole run of the app; a logout ends it. */
export const trackingSession = createTrackingSession();

export const getCurrentTrackingSessionId = () => trackingSession.valueOf();
