import {
  SWIPE_CONTAINER_HORIZONTAL_GAP,
  WAVE_BEZIER,
  WAVE_PADDING,
  waveContainerHeight,
  waveHeight,
} from './swipeApproveMeasures';

const leftBend = WAVE_PADDING - WAVE_BEZIER - SWIPE_CONTAINER_HORIZONTAL_GAP;
const rightBend = WAVE_BEZIER + SWIPE_CONTAINER_HORIZONTAL_GAP;

// The three pieces of the wave, from its flat line up to `raise` above it, as SVG paths.

export const getNativePathLeft = (startX: number, raise: number) => {
  'worklet';
  const top = waveHeight - raise;
  const bendX = startX + leftBend;
  const endX = startX + WAVE_PADDING;
  return [
    `M${startX} ${waveHeight}`,
    `L${startX} ${waveHeight}`,
    `C${bendX} ${waveHeight} ${bendX} ${top} ${endX} ${top}`,
    `L${endX} ${waveHeight}`,
    `L${endX} ${waveHeight}`,
    `L${endX} ${waveContainerHeight}`,
    `L${startX} ${waveContainerHeight}`,
  ].join(' ');
};

export const getNativePathRight = (startX: number, raise: number) => {
  'worklet';
  const top = waveHeight - raise;
  const bendX = startX + rightBend;
  const endX = startX + WAVE_PADDING;
  return [
    `M${startX} ${top}`,
    `C${bendX} ${top} ${bendX} ${waveHeight} ${endX} ${waveHeight}`,
    `L${endX} ${waveHeight}`,
    `L${endX} ${waveContainerHeight}`,
    `L${startX} ${waveContainerHeight}`,
  ].join(' ');
};

export const getNativePathCenter = (startX: number, raise: number, width: number) => {
  'worklet';
  const top = waveHeight - raise;
  const endX = startX + width;
  return [
    `M${startX} ${top}`,
    `L${endX} ${top}`,
    `L${endX} ${waveHeight}`,
    `L${endX} ${waveContainerHeight}`,
    `L${startX} ${waveContainerHeight}`,
  ].join(' ');
};
