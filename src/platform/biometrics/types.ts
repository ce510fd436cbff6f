/** The key pair that the phone keeps behind its owner's biometrics. Packages are opaque texts. */
export type BiometricModule = {
  /** Sets the texts of the system's prompt. */
  initialize(texts: { promptTitle: string; promptCancelText: string }): Promise<void>;
  createEnrolPackage(): Promise<{ enrolmentPackage: string; publicKey: string }>;
  createLogonPackage(params: {
    challenge: string;
    logonId: string;
    enrolmentId: string;
  }): Promise<string>;
  simplePrompt(): Promise<void>;
  /** Blank when the customer cancelled the prompt. */
  createSigningPackage(signTextHash: string): Promise<string>;
  deleteEnrolment(): Promise<void>;
  supportsBiometricSigning(): Promise<boolean>;
  /** "Touch" or "Face". */
  getBiometryType(): Promise<string>;
};
