import { useEffect, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '~/app/store/rootReducer';
import {
  SitecoreApiSagaActions,
  SitecoreFetchingPriority,
} from '~/content/client/SitecoreApiSagaActions';
import { FlowSagaActions } from '~/core/login/FlowSagaActions';
import { LogoutCause } from '~/core/login/LogoutCause';
import { loginStateSelector } from '~/core/login/loginReducer';
import { useAppState } from '~/platform/appState/useAppState';

/** Milliseconds that a customer can be away without being logged out. */
const LONGEST_ABSENCE = 300_000;

/** The customer, or a thief, can set the one clock; the other may stand still while the phone sleeps. */
const readClocks = () => [Date.now(), performance.now()] as const;

const getTimeSince = ([date, uptime]: ReturnType<typeof readClocks>) =>
  Math.max(Date.now() - date, performance.now() - uptime);

/** Logs out who comes back after a long time, and asks at each return whether the app may run. */
export const AppStateListener = () => {
  const store = useStore<RootState>();
  const { status, previousStatus, becameActive } = useAppState();
  const leftAt = useRef(readClocks());
  const wasProofGiven = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of the state counts
  useEffect(() => {
    if (status !== 'active' && previousStatus === 'active') {
      leftAt.current = readClocks();
      wasProofGiven.current = loginStateSelector.isProofGiven(store.getState());
    }
    if (!becameActive) {
      return;
    }
    const { userLoggedIn, isProofGiven } = loginStateSelector.state(store.getState());
    // A proof from before would still open the app to whoever holds the phone now.
    const isOpen = userLoggedIn || (isProofGiven && wasProofGiven.current);
    if (isOpen && getTimeSince(leftAt.current) > LONGEST_ABSENCE) {
      store.dispatch(FlowSagaActions.logout(LogoutCause.SESSION_TIMEOUT));
    }
    store.dispatch(SitecoreApiSagaActions.fetchKillSwitch(SitecoreFetchingPriority.NORMAL));
  }, [status, becameActive]);

  return null;
};
