/** The content service sends these with most renderings; this app reads none of them. */
export const unusedSections = {
  renderingRefs: [],
  config: { endpoints: {}, tracking: {} },
  errors: {},
};
