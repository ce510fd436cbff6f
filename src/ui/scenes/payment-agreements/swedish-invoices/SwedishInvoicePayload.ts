/** Whose e-invoices a screen is about. */
export type SwedishInvoicePayload = { readonly agreementCombinedKey: string };
