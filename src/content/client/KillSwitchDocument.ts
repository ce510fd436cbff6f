/** Why this version of the app may not run: withdrawn for good, or the service is paused. */
export type KillSwitchDocument = {
  header: string;
  description: string;
} & (
  | {
      type: 'kill';
      upgradeButtonLabel: string;
      appStoreLink: string;
      playStoreLink: string;
    }
  | { type: 'suspend' }
);

export type KillSwitchResult = { success: true } | { success: false; error: KillSwitchDocument };
