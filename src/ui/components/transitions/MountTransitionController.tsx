import { type ReactNode, useState } from 'react';
import {
  type DrawnScreen,
  isDismissed,
  type MountableScreen,
  removeScreen,
  type ScreenId,
  updateScreens,
} from './mountedScreens';

type Props<Screen extends MountableScreen> = {
  screens: readonly Screen[];
  /** The view has to be keyed by the screen's id, and to call `onRemove` when it has left. */
  renderScreen: (
    screen: DrawnScreen<Screen>,
    dismissed: boolean,
    onRemove: (id: ScreenId) => void,
    /** Whether another one that hasn't left is drawn over it. */
    isCovered: boolean,
  ) => ReactNode;
};

/** Keeps what has left a list on the screen until its view has gone. */
export const MountTransitionController = <Screen extends MountableScreen>({
  screens,
  renderScreen,
}: Props<Screen>) => {
  const [state, setState] = useState(() => updateScreens<Screen>([], screens));
  // Views hold on to this function: it stays the same also where the compiler doesn't run.
  const [onRemove] = useState(
    () => (id: ScreenId) => setState((previous) => removeScreen(previous, id)),
  );
  if (state.current !== screens) {
    setState(updateScreens(state.mounted, screens));
  }
  const top = state.mounted.findLastIndex(({ id }) => !isDismissed(state, id));
  return state.mounted.map((screen, place) =>
    renderScreen(screen, isDismissed(state, screen.id), onRemove, place < top),
  );
};
