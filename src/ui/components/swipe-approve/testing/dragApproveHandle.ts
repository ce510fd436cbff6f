import { fireEvent, screen } from '@testing-library/react';

// Browsers capture the pointer of a drag; the test environment knows neither.
Object.assign(Element.prototype, {
  setPointerCapture: () => undefined,
  releasePointerCapture: () => undefined,
  hasPointerCapture: () => true,
});

/** Swipes on the control at the bottom of a form: without a distance, to its end. */
export const dragApproveHandle = (travel = 1000) => {
  const send = (type: string, clientX: number) => {
    const event = new MouseEvent(type, { bubbles: true, buttons: 1, clientX });
    fireEvent(
      screen.getByTestId('swipeToApproveHandle'),
      Object.assign(event, { pointerId: 1, pointerType: 'touch' }),
    );
  };
  send('pointerdown', 0);
  // The first of them only leaves the handle, which has no size here.
  send('pointermove', travel);
  send('pointermove', travel);
  send('pointerup', travel);
};
