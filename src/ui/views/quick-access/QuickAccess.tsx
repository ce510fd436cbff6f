export const QuickAccess = () => null;
