type StateTexts<State extends string> = Readonly<
  Record<`${State}${'Title' | 'Body' | 'ButtonText'}`, string>
>;

/** An order whose documents are signed on a page outside the app. */
export type SigningProcessPayload = {
  readonly processId: string;
  readonly agreements: readonly string[];
  readonly sceneTitle: string;
  readonly labels: StateTexts<
    'signDocument' | 'documentSignedReceipt' | 'signingError' | 'signingCancelled'
  >;
};
