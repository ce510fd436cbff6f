/** What waits for the customer. */
export interface NotificationsCountResponse {
  readonly data: {
    readonly payments?: number;
    readonly paymentsFiles?: number;
    readonly eInvoices?: number;
    readonly unreadMessages?: number;
    readonly unsignedDocuments?: number;
  };
}
