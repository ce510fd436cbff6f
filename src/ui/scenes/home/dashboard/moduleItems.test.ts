/*
 * Checks that the ranges of the modules join without a gap, and that a tap finds the module at its
 * place once the scroll offset is added.
 */
import { moduleAccountsConfig } from '~/ui/scenes/home/modules/accounts/moduleAccounts';
import { moduleAdvisorConfig } from '~/ui/scenes/home/modules/advisor/moduleAdvisor';
import { getDashboardModuleLayout } from '~/ui/scenes/home/modules/frame/dashboardLayout';
import { modulePromotionInfoConfig } from '~/ui/scenes/home/modules/promotion-info/modulePromotionInfo';
import { findModuleItem, getModuleItems } from './moduleItems';

const layout = getDashboardModuleLayout(844, 78);
const modules = [moduleAccountsConfig, moduleAdvisorConfig, modulePromotionInfoConfig];
const items = getModuleItems(modules, layout);

test('modules take their part of a card, one below the other', () => {
  expect(items.map(({ range }) => range.map(Math.round))).toEqual([
    [45, 523],
    [523, 842],
    [842, 1160],
  ]);
});

// Each row has a name, the scroll offset, the place on the screen and the type expected. In the
// third, 500 + 345 = 845 is just past 842, where the last module begins. In the fourth, 1600 is
// past its end at 1160.
test.each([
  ['the end of one module', 0, 520, 'Accounts'],
  ['the upper edge of the next', 0, 526, 'Advisor'],
  ['the upper edge of a card that was scrolled up', 500, 345, 'PromotionInfo'],
  ['the space below the last module', 900, 700, undefined],
])('a tap on %s', (_, scrollOffset, position, type) => {
  expect(findModuleItem(items, scrollOffset, position)?.module.type).toBe(type);
});
