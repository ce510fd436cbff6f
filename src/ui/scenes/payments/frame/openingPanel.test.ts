import type { PaymentPayload } from '~/ui/scenes/payments/shared/PaymentPayload';
import { getOpeningProgress } from './useOpenInitialPanel';

const panels = ['Main', 'AccountFrom', 'AccountTo', 'Approve'].map((key) => ({
  key,
  headerHeight: 80,
  nextupHeight: 60,
}));
const fields = panels.map(({ key }) => ({ panelKey: key, fields: [key] }));
const values = { Main: 100, AccountFrom: '1' };

test.each<[string, PaymentPayload | undefined, [current: number, completed: number]]>([
  ['nothing', undefined, [0, 0]],
  ['a wish, but no values', { requestInitialPanelIndex: 2 }, [0, 0]],
  ['values', { values }, [2, 2]],
  ['values and an earlier panel', { values, requestInitialPanelIndex: 0 }, [0, 1]],
  ['values and a panel that lacks them', { values, requestInitialPanelIndex: 3 }, [2, 2]],
  ['everything', { values: { ...values, AccountTo: '2', Approve: 'today' } }, [3, 3]],
])('a payment opened with %s', (_, payload, [currentIndex, completedIndex]) => {
  expect(getOpeningProgress(payload, panels, fields)).toEqual({ currentIndex, completedIndex });
});
