/** How the access provider and the signing provider open their answers. */
export interface BiometricReply {
  /** Some answers have it as `returnCode`. */
  readonly code?: string;
  readonly returnCode?: string;
  readonly message: string;
}

export interface BiometricEnrolResponse extends BiometricReply {
  readonly enrolmentId: string;
}

export interface BiometricSignTextPayload {
  readonly Language: string;
  readonly RequestId: string;
  readonly RequestIdType: string;
}

export interface BiometricSignText extends BiometricReply {
  readonly signingId: string;
  readonly signText: string;
  readonly signTextHash: string;
}

export interface BiometricSamlAssertionPayload {
  readonly EnrolmentId: string;
  readonly SigningId: string;
  readonly SigningPackage: string;
}

export interface BiometricSamlAssertion extends BiometricReply {
  readonly samlAssertion: string;
}

export interface BiometricApproveSignaturePayload {
  readonly RequestIdType: string;
  readonly Signature: string;
  readonly SigningId: string;
  readonly RequestId: string;
}
