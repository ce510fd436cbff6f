/** In tests the library ends every animation at once, unless it takes them for an ordinary run. */
const loadWithAnimations = () => {
  jest.resetModules();
  jest.replaceProperty(process, 'env', { ...process.env, NODE_ENV: 'development' });
  const motions = require('./slotMotions') as typeof import('./slotMotions');
  jest.restoreAllMocks();
  return motions;
};

test('a digit typed while its dot still appears leaves no pale dot', () => {
  const { createSlotValues, slotMotions } = loadWithAnimations();
  jest.useFakeTimers();
  const values = createSlotValues();
  let opacity = 0;
  values.opacity.addListener(({ value }) => {
    opacity = value;
  });
  slotMotions.animateToActive(values).start();
  jest.advanceTimersByTime(60);
  expect(opacity).toBeLessThan(1);
  slotMotions.animateToFull(values).start();
  jest.advanceTimersByTime(2000);
  expect(opacity).toBe(1);
  jest.useRealTimers();
});
