export type WalletTokens = { accessToken: string; refreshToken: string };

/** The phone's wallet. Cards, wallet data and answers pass through as they are. */
export type WalletModule = {
  canAddPaymentCard(cardIds: string[]): Promise<boolean>;
  /** Rejects when the customer cancels. On iOS it opens the view that the later steps need. */
  getWalletData(card: object): Promise<unknown>;
  activateCard(enrolmentAnswer: unknown): Promise<boolean>;
  dismissWalletViewController(): void;
  /** What the wallet extension needs to add cards without the app. */
  saveCards(extensionData: object): void;
  storePkceBundle(bundle: object): Promise<void>;
  storeAccessTokens(tokens: WalletTokens): Promise<void>;
  getAccessTokens(): Promise<WalletTokens | null | undefined>;
};
