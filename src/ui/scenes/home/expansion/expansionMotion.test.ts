import { getCardMeasures } from './expansionMotion';

test('a card grows from its place in the list to the whole dashboard', () => {
  const measures = getCardMeasures({
    cardSizeUni: 637.312,
    containerHeight: 766,
    screenWidth: 390,
  });
  expect(measures.centerCardHeight).toBe(746);
  expect(measures.scaleX[0]).toBeCloseTo(0.846, 3);
  expect(measures.centerScaleY[0]).toBeCloseTo(0.3735, 4);
  expect(measures.bottomOffset[0]).toBeCloseTo(288.656, 3);
  expect(measures.bottomOffset[1]).toBe(756);
});
