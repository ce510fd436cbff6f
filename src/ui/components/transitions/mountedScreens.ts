export type ScreenId = string | number;

export type MountableScreen = { id: ScreenId };

/** `index` is the place in the list that the screen is, or was last, part of. */
export type DrawnScreen<Screen extends MountableScreen> = Screen & { index: number };

export type MountedScreens<Screen extends MountableScreen> = {
  current: readonly Screen[];
  /** In the order in which they appeared; those that have left the list are still leaving. */
  mounted: readonly DrawnScreen<Screen>[];
};

const findScreen = <Screen extends MountableScreen>(screens: readonly Screen[], id: ScreenId) =>
  screens.find((screen) => screen.id === id);

export const isDismissed = <Screen extends MountableScreen>(
  { current }: MountedScreens<Screen>,
  id: ScreenId,
) => !findScreen(current, id);

/** A screen that has left keeps its place and its last data, and returns to them. */
export const updateScreens = <Screen extends MountableScreen>(
  mounted: readonly DrawnScreen<Screen>[],
  current: readonly Screen[],
): MountedScreens<Screen> => {
  const drawn = current
    .map((screen, index) => ({ ...screen, index }))
    .filter(({ id, index }) => current.findIndex((screen) => screen.id === id) === index);
  return {
    current,
    mounted: [
      ...mounted.map((screen) => findScreen(drawn, screen.id) ?? screen),
      ...drawn.filter(({ id }) => !findScreen(mounted, id)),
    ],
  };
};

/** A screen that is still part of the list appears anew, above the others. */
export const removeScreen = <Screen extends MountableScreen>(
  screens: MountedScreens<Screen>,
  id: ScreenId,
): MountedScreens<Screen> =>
  findScreen(screens.mounted, id)
    ? updateScreens(
        screens.mounted.filter((screen) => screen.id !== id),
        screens.current,
      )
    : screens;
