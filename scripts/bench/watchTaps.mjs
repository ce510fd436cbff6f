/** Browsers tell how long after each tap they showed something new: `window.taps`, in milliseconds. */
export const watchTaps = () => {
  window.taps = [];
  new PerformanceObserver((list) => {
    for (const { interactionId, duration } of list.getEntries()) {
      if (interactionId) {
        window.taps.push(duration);
      }
    }
  }).observe({ type: 'event', durationThreshold: 16 });
};
