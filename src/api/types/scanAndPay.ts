/** An agreement's registration for scanned bills. */
export interface PaperflowEnrollment {
  readonly key: string;
  readonly organizationID: number;
  readonly email: string;
}

export interface UploadPaperflowVoucherPayload {
  readonly organizationId: number;
  /** The picture as Base64 text. */
  readonly voucher_data: string;
}

export interface ViewScanAndPayVoucherPayload {
  readonly voucherId?: string;
  readonly transactionCombinedKey?: string;
}

export interface ViewScanAndPayVoucherResponse {
  readonly imgUrl: string;
}
