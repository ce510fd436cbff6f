/** The device lacks a facility. Ask `isSupported` before, where a screen can do without. */
export class NotSupportedError extends Error {
  constructor(facility: string) {
    super(`${facility} is not supported on this device`);
    this.name = 'NotSupportedError';
  }
}
