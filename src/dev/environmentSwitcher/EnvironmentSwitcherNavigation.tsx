export const EnvironmentSwitcherNavigation = () => null;
