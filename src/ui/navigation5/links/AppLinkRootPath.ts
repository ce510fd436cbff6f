export const AppLinkRootPath = {
  HOME: 'home',
  FINANCIAL_OVERVIEW: 'financial-overview',
  ACTION_CENTER: 'action-center',
  INVESTMENT_OVERVIEW: 'investment-overview',
  MENU: 'menu',
  PAYMENT_LIMIT: 'paymentlimit',
} as const;
