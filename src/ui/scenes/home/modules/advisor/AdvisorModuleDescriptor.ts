/** What the content says in this module. */
export type AdvisorModuleDescriptor = {
  textHeader: string;
  noAdvisorPlaceholder: string;
  /** Before a phone number. */
  phone: string;
  messageAction: string;
  phoneCallAction: string;
  accessibilityLabelAvatarAltText: string;
};
