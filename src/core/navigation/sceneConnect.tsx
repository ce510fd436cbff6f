import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { connect } from 'react-redux';
import type { Dispatch } from 'redux';
import type { RootState } from '~/app/store/rootReducer';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneRenderingContext } from '~/content/labels/SceneRenderingContext';
import { SceneErrorBoundary } from '~/core/errors/SceneErrorBoundary';

import type { SceneConfig } from './SceneConfig';
import { useSceneRendering } from './useSceneRendering';

type NavigatorProps = {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
};

/** The scene's builder sees to it that a payload is there, unless all in it can be left out. */
type SceneParameters<Payload extends object> = object extends Payload
  ? SceneConfig<Payload>
  : SceneConfig<Payload> & Required<Pick<SceneConfig<Payload>, 'payload'>>;

/** What a scene receives; `Payload` is what it expects in its configuration. */
export type SceneProps<Payload extends object = object> = {
  route: RouteProp<Record<string, SceneParameters<Payload>>>;
  navigation: NavigationProp<ParamListBase>;
  sceneRendering?: SceneRendering;
};

export type SceneNavigationOptions =
  StackNavigationOptions | ((props: NavigatorProps) => StackNavigationOptions);

type SceneOptions<Props> = {
  /** A `SceneType` value, or the scene name of an extension. */
  sceneType: string;
  navigationOptions?: SceneNavigationOptions;
  mapStateToProps?: (state: RootState, props: NavigatorProps) => Partial<Props>;
  mapDispatchToProps?: (dispatch: Dispatch, props: NavigatorProps) => Partial<Props>;
};

type ConnectedSceneProps = NavigatorProps & {
  sceneType: string;
  scene: ComponentType<NavigatorProps & { sceneRendering?: SceneRendering }>;
};

const ConnectedScene = ({ sceneType, scene: Scene, ...props }: ConnectedSceneProps) => {
  const config = props.route.params as SceneConfig | undefined;
  const sceneRendering = useSceneRendering(config?.sceneType ?? sceneType, config?.id);
  return (
    <SceneRenderingContext value={sceneRendering?.id}>
      {/* A form that is opened for something else must not go on with what was typed before. */}
      <SceneErrorBoundary key={config?.opening}>
        <Scene {...props} sceneRendering={sceneRendering} />
      </SceneErrorBoundary>
    </SceneRenderingContext>
  );
};

/**
 * Registers a scene: makes the component that a navigator declares. It finds the scene's entry in
 * the content document, so that labels inside come from there, and contains the scene's failures.
 */
export const sceneConnect = <Props extends object>(
  component: ComponentType<Props>,
  options: SceneOptions<Props>,
) => {
  const { sceneType, navigationOptions, mapStateToProps, mapDispatchToProps } = options;
  const scene = (
    mapStateToProps || mapDispatchToProps
      ? connect(mapStateToProps, mapDispatchToProps)(component as ComponentType<object>)
      : component
  ) as ConnectedSceneProps['scene'];

  return Object.assign(
    (props: NavigatorProps) => <ConnectedScene {...props} sceneType={sceneType} scene={scene} />,
    { sceneType, navigationOptions },
  );
};
