type Listeners = {
  onPull: (distance: number) => void;
  onRelease: (distance: number) => void;
};

/** Wheels don't say when they are let go. */
const wheelRest = 150;
const resistance = 0.5;
const longestPull = 120;

const limit = (distance: number) => Math.min(longestPull, Math.max(0, distance));

const isAtTop = (box: HTMLElement, target: EventTarget | null) => {
  for (let element = target as Element | null; element && element !== box; ) {
    if (element.scrollTop > 0) {
      return false;
    }
    element = element.parentElement;
  }
  return true;
};

/** Follows fingers and wheels that pull a list further down than its top. */
export const observePull = (box: HTMLElement, { onPull, onRelease }: Listeners) => {
  let pull = 0;
  let isPulling = false;
  let startY = 0;
  let wheelTimer: ReturnType<typeof setTimeout> | undefined;

  const move = (event: Event, distance: number) => {
    if (distance > 0 || pull > 0) {
      // Otherwise the browser scrolls the page or loads it again.
      event.preventDefault();
      pull = limit(distance);
      onPull(pull);
    }
  };
  const release = () => {
    if (pull > 0) {
      onRelease(pull);
    }
    pull = 0;
    isPulling = false;
  };

  const followWheel = (event: WheelEvent) => {
    if (wheelTimer === undefined) {
      // A list that is still coasting to its top is not being pulled.
      isPulling = isAtTop(box, event.target);
    }
    clearTimeout(wheelTimer);
    wheelTimer = setTimeout(() => {
      wheelTimer = undefined;
      release();
    }, wheelRest);
    if (isPulling) {
      move(event, pull - event.deltaY * resistance);
    }
  };
  const startTouch = (event: TouchEvent) => {
    startY = event.touches[0]?.clientY ?? 0;
    isPulling = isAtTop(box, event.target);
  };
  const followTouch = (event: TouchEvent) => {
    if (isPulling) {
      move(event, ((event.touches[0]?.clientY ?? startY) - startY) * resistance);
    }
  };

  box.addEventListener('wheel', followWheel, { passive: false });
  box.addEventListener('touchstart', startTouch, { passive: true });
  box.addEventListener('touchmove', followTouch, { passive: false });
  box.addEventListener('touchend', release);
  box.addEventListener('touchcancel', release);
  return () => {
    clearTimeout(wheelTimer);
    box.removeEventListener('wheel', followWheel);
    box.removeEventListener('touchstart', startTouch);
    box.removeEventListener('touchmove', followTouch);
    box.removeEventListener('touchend', release);
    box.removeEventListener('touchcancel', release);
  };
};
