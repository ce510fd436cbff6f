import { displayWidth } from '~/ui/components/layout/displaySize';

const rectHeight = 10;
const waveY = 20;
const waveStartX = displayWidth - 20;
const waveCenterX = waveStartX + 20;
const waveEndX = waveCenterX + 20;
const endX = 2 * waveCenterX;

/** A band whose lower edge bends down in the middle as far as the wave is open, from 0 to 1. */
export const getPivotPath = (open: number) => {
  'worklet';
  const waveYAnimated = rectHeight + (waveY - rectHeight) * open;
  return [
    'M 0 0',
    `L 0 ${rectHeight}`,
    `L ${waveStartX} ${rectHeight}`,
    `C ${waveStartX + 10} ${rectHeight} ${waveCenterX - 10} ${waveYAnimated} ${waveCenterX} ${waveYAnimated}`,
    `C ${waveCenterX + 10} ${waveYAnimated} ${waveEndX - 10} ${rectHeight} ${waveEndX} ${rectHeight}`,
    `L ${endX} ${rectHeight}`,
    `L ${endX} 0`,
  ].join(' ');
};
