export const TermsScene = () => null;
