/** What waits for the customer. */
export interface NotificationsCountResponse {
  readonly data: {
    readonly payments?: number | null;
    readonly paymentsFiles?: number | null;
    readonly eInvoices?: number | null;
    readonly unreadMessages?: number | null;
    readonly unsignedDocuments?: number | null;
  };
}
