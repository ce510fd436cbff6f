export const animationSettings = {
  /** Whether anything may move without end, such as the cursor of an amount. */
  enableLoopingAnimations: true,
};
