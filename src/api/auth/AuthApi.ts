/** The client of the access provider. */
export interface AuthApi {
  readonly clientId: string;
}
