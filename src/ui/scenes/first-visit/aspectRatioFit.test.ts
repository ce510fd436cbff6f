import { aspectRatioFit } from './aspectRatioFit';

it('a picture grows until it fills the space in one direction', () => {
  expect(aspectRatioFit(100, 50, 300, 100)).toEqual({ width: 200, height: 100 });
});
