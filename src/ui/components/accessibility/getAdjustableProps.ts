import type { AccessibilityActionEvent } from 'react-native';

const changes: Readonly<Record<string, number>> = {
  increment: 1,
  decrement: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
};

/**
 * For a view whose value goes up and down in steps: by the gestures of a screen reader, and in browsers
 * by the arrow keys. `step` gets 1 or -1.
 */
export const getAdjustableProps = (step: (change: number) => void) => ({
  accessible: true,
  tabIndex: 0 as const,
  accessibilityRole: 'adjustable' as const,
  accessibilityActions: [{ name: 'increment' }, { name: 'decrement' }],
  onAccessibilityAction: ({ nativeEvent }: AccessibilityActionEvent) =>
    step(changes[nativeEvent.actionName] ?? 0),
  // An iPhone would otherwise touch the middle of the view, and choose what is there.
  onAccessibilityTap: () => undefined,
  onKeyDown: (event: { nativeEvent: { key: string }; preventDefault: () => void }) => {
    const change = changes[event.nativeEvent.key];
    if (change) {
      event.preventDefault();
      step(change);
    }
  },
});
