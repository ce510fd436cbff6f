import { type MeasureOnSuccessCallback, UIManager } from 'react-native';

type Point = { left: number; top: number };

type Measurement = { view: HTMLElement; onMeasured: MeasureOnSuccessCallback };

/** Where views stand in the window, whatever transforms them; each view around them is asked once. */
const createLocator = () => {
  const contents = new Map<Element, Point>();

  const locateContent = (outer: Element | null): Point => {
    if (!(outer instanceof HTMLElement)) {
      return { left: -window.scrollX, top: -window.scrollY };
    }
    const known = contents.get(outer);
    if (known) {
      return known;
    }
    const { left, top } = locate(outer);
    const content = {
      left: left + outer.clientLeft - outer.scrollLeft,
      top: top + outer.clientTop - outer.scrollTop,
    };
    contents.set(outer, content);
    return content;
  };

  const locate = (view: HTMLElement): Point => {
    const { left, top } = locateContent(view.offsetParent);
    return { left: left + view.offsetLeft, top: top + view.offsetTop };
  };

  return locate;
};

let waiting: Measurement[] = [];

const measureWaiting = () => {
  const measurements = waiting.filter(({ view }) => view.isConnected);
  waiting = [];
  const locate = createLocator();
  // All are read before the first answer, which may change the page.
  const answers = measurements.map(({ view, onMeasured }) => {
    const { left, top } = locate(view);
    const parent = view.parentElement ? locate(view.parentElement) : { left: 0, top: 0 };
    const { offsetWidth, offsetHeight } = view;
    return () =>
      onMeasured(left - parent.left, top - parent.top, offsetWidth, offsetHeight, left, top);
  });
  for (const answer of answers) {
    try {
      answer();
    } catch (error) {
      reportError(error);
    }
  }
};

const measure = (view: HTMLElement | null, onMeasured: MeasureOnSuccessCallback) => {
  if (!view) {
    return;
  }
  if (waiting.length === 0) {
    setTimeout(measureWaiting);
  }
  waiting.push({ view, onMeasured });
};

/**
 * A list that appears has dozens of views measured. One by one, each with all views around it, that
 * takes longer than to draw them.
 */
export const measureTogether = () => {
  Object.assign(UIManager, { measure });
};
