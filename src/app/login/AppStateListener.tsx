export const AppStateListener = () => null;
