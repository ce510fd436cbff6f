export const useRegisterInAppLinking = () => {};
