/*
 * Splits a budget into random card payments at the demo customer's shops until nothing of it is
 * left. The account key decides which shops take part, and prices are added through addAmounts.
 */
import { assertExists } from '~/base/assertExists';
import type { FakeData } from '~/mocks/stubs/kit/FakeData';
import { DemoAccount, type DemoShop } from './DemoCustomer';
import { getDemoCustomer } from './getDemoCustomer';
import { addAmounts, type Movement } from './movements';

const GROCERY_SHOPS = 2;
const SMALLEST_PURCHASE = 25;

const isOwnAccount = (key: string) => Object.values<string>(DemoAccount).includes(key);

/** The shops that an account's card is used in. */
const getShops = (accountCombinedKey: string): readonly DemoShop[] => {
  const { shops } = getDemoCustomer();
  switch (accountCombinedKey) {
    case DemoAccount.GROCERIES:
      return shops.slice(0, GROCERY_SHOPS);
    case DemoAccount.SALARY:
    case DemoAccount.PARTNER_SALARY:
    case DemoAccount.COMPANY:
    case DemoAccount.SECOND_COMPANY:
      return shops.slice(GROCERY_SHOPS);
    default:
      // The customer's own accounts not named above get no purchases, while a key that isn't one
      // of theirs gets every shop.
      return isOwnAccount(accountCombinedKey) ? [] : shops;
  }
};

const priceEndings = [0, 0.5, 0.95];

const purchase = (shop: DemoShop, price: number): Movement => ({
  text: shop.name,
  value: -price,
  way: { kind: 'card', shop },
});

/** Spends all that a month leaves over, so that the account neither fills nor runs dry. */
export const drawPurchases = (
  accountCombinedKey: string,
  budget: number,
  fake: FakeData,
): Movement[] => {
  const shops = getShops(accountCombinedKey);
  const purchases: Movement[] = [];
  const [cheapestShop] = shops;
  // Without a shop the rest starts at zero, so the loop is skipped and the assertions on a shop
  // below hold.
  let rest = cheapestShop ? budget : 0;
  while (rest > 0) {
    const shop = assertExists(fake.pick(shops));
    const price = addAmounts(fake.whole(shop.lowest, shop.highest), fake.pick(priceEndings) ?? 0);
    // With 100 left and a price of 80, only 20 would remain, so the first shop takes the full 100
    // instead. A price above the rest ends the same way.
    const isLast = rest - price < SMALLEST_PURCHASE;
    purchases.push(isLast ? purchase(cheapestShop!, rest) : purchase(shop, price));
    rest = isLast ? 0 : addAmounts(rest, -price);
  }
  return purchases;
};
