export type DeviceIntegrity = {
  /** Whether somebody has broken the phone's own protection (root, jailbreak). */
  isCompromised(): boolean;
};
