// A new consent is there before its connection is. Whoever lists both meanwhile must not take the
// consent for a leftover.
let openSignUps = 0;
let startedSignUps = 0;

/** The connection's consent is about to be made; call the result when the connection exists. */
export const holdConsentCleanUp = () => {
  openSignUps += 1;
  startedSignUps += 1;
  return () => {
    openSignUps -= 1;
  };
};

/** Call this before reading; the result tells afterwards whether what was read may be cleaned up. */
export const watchForSignUps = () => {
  const wasSigningUp = openSignUps > 0;
  const before = startedSignUps;
  return () => !wasSigningUp && startedSignUps === before;
};
