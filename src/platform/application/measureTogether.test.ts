/*
 * Checks that measureTogether gives the same answers as the library's own UIManager.measure, and
 * that one failing or vanished view doesn't hold up the rest. Since the test's DOM has no layout,
 * each view is given its position by hand.
 */
import { type MeasureOnSuccessCallback, UIManager } from 'react-native';
import { measureTogether } from './measureTogether';

type Box = Partial<Record<'left' | 'top' | 'border' | 'scrolled', number>>;

/** The test's browser lays nothing out. */
const place = (parent: HTMLElement, { left = 0, top = 0, border = 0, scrolled = 0 }: Box) => {
  const view = parent.appendChild(document.createElement('div'));
  const layout = {
    offsetParent: parent,
    offsetLeft: left,
    offsetTop: top,
    offsetWidth: 100,
    offsetHeight: 20,
    clientLeft: border,
    clientTop: border,
    scrollTop: scrolled,
  };
  // Defined on the element itself, these hide the inherited layout properties, which can't simply
  // be assigned.
  for (const [name, value] of Object.entries(layout)) {
    Object.defineProperty(view, name, { value });
  }
  return view;
};

/**
 * Turns the callback into a promise of all its arguments: x, y, width, height and the position on
 * the page.
 */
const measure = (view: HTMLElement) =>
  new Promise<Parameters<MeasureOnSuccessCallback>>((resolve) => {
    UIManager.measure(view as never, (...answer) => resolve(answer));
  });

test('views are measured as the library measures them, one by one', async () => {
  const list = place(document.body, { left: 5, top: 60, border: 1, scrolled: 40 });
  const row = place(list, { top: 148 });
  const views = [list, row, place(row, { left: 16, top: 8 }), place(row, { left: 200 })];
  const expected = [];
  // The library's answers must be collected before measureTogether is called, since both sides are
  // asked through UIManager.measure.
  for (const view of views) {
    expected.push(await measure(view));
  }
  measureTogether();
  // Asked for all at once this time, so that the views are measured in one go.
  expect(await Promise.all(views.map(measure))).toEqual(expected);
  // Across, 5 + 1 for the list and its border, then 16, make 22. Down, 60 + 1 - 40 scrolled + 148
  // + 8 make 177.
  expect(expected[2]).toEqual([16, 8, 100, 20, 22, 177]);
});

test('a view that fails with its answer, or has left, keeps none from the others', async () => {
  measureTogether();
  const reported = jest.fn();
  // Replaced so that the thrown error can be seen here.
  window.reportError = reported;
  const gone = jest.fn();
  const left = place(document.body, {});
  UIManager.measure(left as never, gone);
  // Removed after it was asked for but before the answer comes, so its callback must stay silent.
  left.remove();
  const failure = new Error('The row is no more');
  UIManager.measure(place(document.body, {}) as never, () => {
    throw failure;
  });
  // Asked last; waiting for it ensures that the earlier two have had their turn before the checks
  // below.
  expect(await measure(place(document.body, { left: 3 }))).toEqual([3, 0, 100, 20, 3, 0]);
  expect(reported).toHaveBeenCalledWith(failure);
  expect(gone).not.toHaveBeenCalled();
});
