import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import type { SegmentType } from '~/api/types/SegmentType';
import type { I18n } from '~/content/formatting/i18n';
import type { TabIconName } from '~/core/navigation/routeNames';
import type { SceneConfig } from '~/core/navigation/SceneConfig';
import type { ExampleCustomer } from '~/dev/fakeLogin/exampleCustomers';

export const ExtensionType = {
  Navigation: 'Navigation',
  PluginConfig: 'PluginConfig',
  LifeCycle: 'LifeCycle',
  EnvironmentSwitcher: 'EnvironmentSwitcher',
  TreatAllUsersAlike: 'TreatAllUsersAlike',
  Events: 'Events',
} as const;
export type ExtensionType = (typeof ExtensionType)[keyof typeof ExtensionType];

export const SettingsItemConfigType = {
  SCENE: 'scene',
  IN_APP_LINK: 'inAppLink',
} as const;
export type SettingsItemConfigType =
  (typeof SettingsItemConfigType)[keyof typeof SettingsItemConfigType];

/** A scene that an extension supplies. The record also serves as the parameters of its route. */
export type SceneExtension = SceneConfig & {
  readonly scene: ComponentType<{ payload?: object }>;
  readonly navigationOptions?: StackNavigationOptions;
  /** Without it the quick-access button is hidden on the scene. */
  readonly displayQuickAccess?: boolean;
};

export type HubSpokeSceneExtension = SceneExtension & {
  readonly navigationOptions: StackNavigationOptions & { readonly headerTitle: string };
};

export type TabBarExtension = {
  readonly icon?: TabIconName;
  readonly tabLabel?: string;
  readonly config: {
    /** The root under which in-app links reach the tab. */
    readonly rootPath: string;
    readonly rootScene: SceneExtension;
    readonly scenes: readonly SceneExtension[];
    readonly overlayScenes?: readonly SceneExtension[];
    readonly hubSpokeScenes?: readonly HubSpokeSceneExtension[];
  };
};

export type SettingsItemConfig = {
  /** Shows the entry only to users of this segment. */
  readonly segment?: SegmentType;
} & (
  | {
      readonly type: typeof SettingsItemConfigType.SCENE;
      readonly rootScene: SceneExtension;
      readonly scenes?: readonly SceneExtension[];
    }
  | {
      readonly type: typeof SettingsItemConfigType.IN_APP_LINK;
      /** The link without its scheme. */
      readonly path: string;
    }
);

export type MenuItemExtension = {
  readonly title: string;
  readonly icon: string;
  readonly config: SettingsItemConfig;
};

export type NavigationExtension = {
  readonly type: typeof ExtensionType.Navigation;
  readonly mainNavigation: {
    readonly N5ExtensionTab?: TabBarExtension;
    readonly N5MenuTab?: readonly MenuItemExtension[];
    readonly N5HomeTab?: readonly SceneExtension[];
    readonly N5FinancialOverviewTab?: readonly SceneExtension[];
    readonly N5ActionCenterTab?: readonly SceneExtension[];
  };
};

export type PluginConfigExtension = {
  readonly type: typeof ExtensionType.PluginConfig;
  readonly config: { readonly getVersion: () => Promise<string> };
};

export type NetworkLayerConfig = {
  /** Fails with "Unable to obtain access token" when none is stored. */
  readonly getAccessToken: () => Promise<string>;
  readonly renewAccessToken: () => Promise<string>;
  readonly storeAccessToken: (accessToken: string) => Promise<void>;
  readonly mockingEnabled: boolean;
};

export type LifeCycleExtension = {
  readonly type: typeof ExtensionType.LifeCycle;
  readonly onLoginSuccess?: () => void;
  readonly onNetworkLayerInitialize?: (config: NetworkLayerConfig) => void | Promise<void>;
};

export type EnvironmentSwitcherExtension = {
  readonly type: typeof ExtensionType.EnvironmentSwitcher;
  readonly exampleCustomers: readonly ExampleCustomer[];
};

export type TreatAllUsersAlike = {
  readonly type: typeof ExtensionType.TreatAllUsersAlike;
  readonly enable: boolean;
};

export type EventsExtension = {
  readonly type: typeof ExtensionType.Events;
  readonly onLocaleChange: (i18n: I18n) => void | Promise<void>;
};

export type Extension =
  | NavigationExtension
  | PluginConfigExtension
  | LifeCycleExtension
  | EnvironmentSwitcherExtension
  | TreatAllUsersAlike
  | EventsExtension;
