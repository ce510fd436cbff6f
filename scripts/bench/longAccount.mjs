import { account, openAccounts } from './accountList.mjs';
import { measureScrolling } from './scrolling.mjs';

const booking = '[aria-label^="Transaktion"]';

/** The account asks for more whenever its end comes near. */
const loadAll = async (page) => {
  const readHeight = () =>
    page
      .locator(booking)
      .first()
      .evaluate((element) => {
        let list = element;
        while (getComputedStyle(list).overflowY !== 'auto') {
          list = list.parentElement;
        }
        list.scrollTop = list.scrollHeight;
        return list.scrollHeight;
      });
  const fullHeight = 1000 * 74;
  while ((await readHeight()) < fullHeight) {
    await page.waitForTimeout(50);
  }
};

const measure = async (apps) => {
  const page = await openAccounts(apps);
  await page.locator(account).first().click();
  await page.locator(booking).first().waitFor();
  await loadAll(page);
  const measured = await measureScrolling(page, booking, -300);
  await page.context().close();
  return measured;
};

let measured;

/** Scrolls an account with 1,000 bookings. */
export const measureLongAccount = (apps) => {
  measured ??= measure(apps);
  return measured;
};
