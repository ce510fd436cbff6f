interface PaymentOutcome<Status> {
  readonly bundleId?: string;
  readonly paymentStatus: Status;
}

export const statusAndBundleId = <Status>({
  bundleId,
  paymentStatus,
}: PaymentOutcome<Status>): PaymentOutcome<Status> => ({ bundleId, paymentStatus });
