import { getDashboardModules } from './getDashboardModules';

const everything = {
  isCurrencyConverterEnabled: true,
  isContactEnabled: true,
  isPsd2Available: true,
  isCardWidgetEnabled: true,
  describedTypes: ['PSD2Nav', 'PromotionInfo'],
};
const nothing = {
  isCurrencyConverterEnabled: false,
  isContactEnabled: false,
  isPsd2Available: false,
  isCardWidgetEnabled: false,
  describedTypes: [],
};

test.each([
  ['nothing else', nothing, ''],
  ['everything', everything, ' CurrencyConverter Advisor PromotionInfo PSD2Nav PaymentCardV2'],
  ['texts alone', { ...nothing, describedTypes: everything.describedTypes }, ' PromotionInfo'],
  ['other banks without texts', { ...nothing, isPsd2Available: true }, ''],
])('the home screen of a bank that offers %s', (_, offers, otherModules) => {
  const types = getDashboardModules(offers).map(({ type }) => type);
  expect(types.join(' ')).toBe(`Accounts Activity${otherModules}`);
});
