/** For the sample forms of the catalogue and of the demo's content. One shared record: don't change it. */
export const requiredRule = {
  priority: 1,
  type: 'required',
  value: true,
  validationErrorLabel: 'Required',
} as const;
