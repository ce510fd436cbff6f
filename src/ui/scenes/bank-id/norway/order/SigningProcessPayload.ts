/** How far the customer is with an order's documents. */
export type SigningStateName =
  'signDocument' | 'documentSignedReceipt' | 'signingError' | 'signingCancelled';

/** An order whose documents are signed on a page outside the app. */
export type SigningProcessPayload = {
  readonly processId: string;
  readonly agreements: readonly string[];
  readonly sceneTitle: string;
  readonly labels: Readonly<
    Record<`${SigningStateName}${'Title' | 'Body' | 'ButtonText'}`, string>
  >;
};
