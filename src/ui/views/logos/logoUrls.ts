import { replaceVariablesInUrl } from '~/api/client/urls';
import type { SecurityType } from '~/api/types/securities';
import type { Merchant } from '~/api/types/transactions';

/** The sizes that the logo service draws. */
export const MerchantLogoSize = {
  Small: 'small',
  Medium: 'medium',
  Large: 'large',
  Raw: 'raw',
  List: 'list',
  Details: 'details',
} as const;
export type MerchantLogoSize = (typeof MerchantLogoSize)[keyof typeof MerchantLogoSize];

export const DEFAULT_PAYMENT_TYPE = 'UNKNOWN';
const DEFAULT_SECURITY_TYPE = 'UNKNOWN_SECURITY';

type Card = { readonly merchant?: Merchant };

/** A transaction or future payment of any kind, or its details. */
export type TransactionWithLogo = {
  /** Only transactions at other banks have one. */
  readonly id?: string;
  readonly transactionType?: string;
  readonly cardDetails?: Card;
  readonly cardData?: Card;
  readonly commonData?: {
    readonly id?: string;
    readonly valueDate?: unknown;
    readonly transactionType?: string;
  };
};

type LogoDescriptor = {
  readonly merchantId?: string;
  readonly categoryId?: string;
  readonly paymentType: string;
};

/** Merchants choose some of these values: none may lead to another address. */
const toUrlPart = (value: string | undefined) =>
  !value || /^\.+$/.test(value) ? '-' : encodeURIComponent(value);

const fillTemplate = (
  template: string,
  { merchantId, categoryId, paymentType }: LogoDescriptor,
  size: MerchantLogoSize,
) =>
  replaceVariablesInUrl(template, {
    merchant_id: toUrlPart(merchantId),
    category_id: toUrlPart(categoryId),
    payment_type: toUrlPart(paymentType),
    size,
  });

export const getTransactionLogoUrl = (
  template: string,
  transaction: TransactionWithLogo,
  size: MerchantLogoSize = MerchantLogoSize.Small,
) => {
  const { commonData, cardDetails, cardData } = transaction;
  if (transaction.id || commonData?.id) {
    return fillTemplate(template, { paymentType: DEFAULT_PAYMENT_TYPE }, size);
  }
  const { transactionType } = commonData?.valueDate ? commonData : transaction;
  const merchant = (cardDetails ?? cardData)?.merchant;
  return fillTemplate(
    template,
    {
      merchantId: merchant?.id,
      categoryId: merchant?.categoryCode,
      paymentType: transactionType || DEFAULT_PAYMENT_TYPE,
    },
    size,
  );
};

export const getFuturePaymentLogoUrl = (
  template: string,
  { transactionType }: { readonly transactionType?: string },
  size: MerchantLogoSize = MerchantLogoSize.Small,
) => fillTemplate(template, { paymentType: transactionType || DEFAULT_PAYMENT_TYPE }, size);

export const getSecurityLogoUrl = (
  template: string,
  isin: string | undefined,
  securityType: SecurityType | undefined,
  size: MerchantLogoSize = MerchantLogoSize.Small,
) =>
  fillTemplate(
    template,
    { merchantId: isin, paymentType: securityType || DEFAULT_SECURITY_TYPE },
    size,
  );
