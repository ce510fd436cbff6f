/** Opens every reply of the self-service operations. */
export interface ResponseHeader {
  readonly requestId: string;
  readonly responseCode: number;
}
