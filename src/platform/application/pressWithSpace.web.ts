const press = (event: KeyboardEvent) => {
  const { target, key, repeat } = event;
  const isTicked =
    target instanceof HTMLElement &&
    target.matches('[role="checkbox"], [role="switch"], [role="radio"]');
  if (!isTicked || key !== ' ') {
    return;
  }
  // The page would scroll.
  event.preventDefault();
  if (!repeat) {
    target.click();
  }
};

/** The library presses only buttons with the space bar, but it is the key that ticks boxes. */
export const pressWithSpace = () => addEventListener('keydown', press);
