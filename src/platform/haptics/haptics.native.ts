import { ImpactFeedbackStyle, impactAsync, selectionAsync } from 'expo-haptics';
import type { Haptics } from './types';

const impacts = {
  impactLight: ImpactFeedbackStyle.Light,
  impactMedium: ImpactFeedbackStyle.Medium,
  impactHeavy: ImpactFeedbackStyle.Heavy,
};

export const haptics: Haptics = {
  trigger(feedback) {
    const done = feedback === 'selection' ? selectionAsync() : impactAsync(impacts[feedback]);
    // A phone without the motor is none the worse for it.
    done.catch(() => undefined);
  },
};
