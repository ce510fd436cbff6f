/*
 * Names the switcher's routes and types their params: a select screen receives the current value
 * and the callback that takes the choice.
 */
import type { StackNavigationProp } from '@react-navigation/stack';
import type { SitecoreEnvironmentName } from '~/dev/environments/SitecoreEnvironment';

export const EnvNavigationContainerRoutes = {
  ENVIRONMENT_SWITCHER: 'EnvironmentSwitcher',
  SITECORE_SELECT: 'SitecoreSelect',
  ENV_SELECT: 'EnvSelect',
} as const;

/**
 * The keys repeat the route strings above, because navigation checks params by route name.
 */
export type EnvRouteParams = {
  EnvironmentSwitcher: undefined;
  SitecoreSelect: {
    onChange: (name: SitecoreEnvironmentName) => void;
    sitecoreEnvironment: SitecoreEnvironmentName;
  };
  EnvSelect: {
    onChange: (value: string) => void;
    options: readonly { label: string; value: string }[];
    value?: string;
    title: string;
  };
};

export type EnvNavigation = StackNavigationProp<EnvRouteParams>;
