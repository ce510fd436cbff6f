/** Which part of the app is shown. Undetermined, Blocked and Void show nothing. */
export const AppArea = {
  UNDETERMINED: 'Undetermined',
  BLOCKED: 'Blocked',
  ONBOARDING: 'Onboarding',
  TERMS: 'Terms',
  AUTH: 'Auth',
  MAIN: 'Main',
  NON_CUSTOMER: 'NonCustomer',
  VOID: 'Void',
} as const;
export type AppArea = (typeof AppArea)[keyof typeof AppArea];
