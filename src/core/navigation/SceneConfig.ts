import type { SceneColorConfig } from './ColorTheme';

/**
 * How a scene is opened. The whole record becomes the parameters of the scene's route, where the
 * header, the scene container and the scene read it.
 */
export type SceneConfig<Payload extends object = object> = {
  /** The route name: a `SceneType` value, or the scene name of an extension. */
  readonly sceneType: string;
  /** Without it the header takes the muted colours. */
  readonly sceneColorConfig?: SceneColorConfig;
  /** The label of the scene whose text is the header title when `title` is empty. */
  readonly titleId?: string;
  readonly title?: string;
  readonly subtitle?: string;
  /** Draws the subtitle as a number, for account numbers. */
  readonly subtitleNumberStyle?: boolean;
  /** The scene's own parameters. */
  readonly payload?: Payload;
  /** Leaves out the header's back button, whatever lies beneath the scene. */
  readonly root?: boolean;
  readonly standardHeaderBackground?: boolean;
  /** Picks one entry of the content document where a scene has several. */
  readonly id?: string;
  /** Set by the navigation: another number for each time that an overlay is opened. */
  readonly opening?: number;
};
