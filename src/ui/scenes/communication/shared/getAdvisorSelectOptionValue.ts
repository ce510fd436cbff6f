/** How the form for new messages knows an adviser or a branch among its receivers. */
export const getAdvisorSelectOptionValue = (receiverKey: string, agreementCombinedKey: string) =>
  `${receiverKey}-${agreementCombinedKey}`;
