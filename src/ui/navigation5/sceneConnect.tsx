import type { NavigationProp, ParamListBase, RouteProp } from '@react-navigation/native';
import type { StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { connect } from 'react-redux';
import type { Dispatch } from 'redux';
import { TarnErrorBoundary } from '~/app/errors/TarnErrorBoundary';
import type { RootState } from '~/app/store/rootReducer';
import type { SceneRendering } from '~/content/dataContext/SceneRendering';
import { SceneRenderingContext } from '~/content/labels/SceneRenderingContext';

import type { SceneConfig } from './SceneConfig';
import { useSceneRendering } from './useSceneRendering';

type NavigatorProps = {
  route: RouteProp<ParamListBase>;
  navigation: NavigationProp<ParamListBase>;
};

/** What a scene receives; `Payload` is what it expects in its configuration. */
export type SceneProps<Payload extends object = object> = {
  route: RouteProp<Record<string, SceneConfig<Payload>>>;
  navigation: NavigationProp<ParamListBase>;
  sceneRendering?: SceneRendering;
};

export type SceneNavigationOptions =
  | StackNavigationOptions
  | ((props: NavigatorProps) => StackNavigationOptions);

type SceneOptions<StateProps, DispatchProps> = {
  /** A `SceneType` value, or the scene name of an extension. */
  sceneType: string;
  navigationOptions?: SceneNavigationOptions;
  mapStateToProps?: (state: RootState, props: NavigatorProps) => StateProps;
  mapDispatchToProps?: (dispatch: Dispatch, props: NavigatorProps) => DispatchProps;
};

/**
 * Registers a scene: makes the component that a navigator declares. It finds the scene's entry in
 * the content document, so that labels inside come from there, and contains the scene's failures.
 */
export const sceneConnect = <
  Payload extends object = object,
  StateProps extends object = object,
  DispatchProps extends object = object,
>(
  scene: ComponentType<SceneProps<Payload> & StateProps & DispatchProps>,
  options: SceneOptions<StateProps, DispatchProps>,
) => {
  const { sceneType, navigationOptions, mapStateToProps, mapDispatchToProps } = options;
  const Scene = (
    mapStateToProps || mapDispatchToProps
      ? connect(mapStateToProps, mapDispatchToProps)(scene as ComponentType<object>)
      : scene
  ) as ComponentType<NavigatorProps & { sceneRendering?: SceneRendering }>;

  const ConnectedScene = (props: NavigatorProps) => {
    const params = props.route.params as SceneConfig | undefined;
    const sceneRendering = useSceneRendering(params?.sceneType ?? sceneType, params?.id);
    return (
      <SceneRenderingContext value={sceneRendering?.id}>
        <TarnErrorBoundary>
          <Scene {...props} sceneRendering={sceneRendering} />
        </TarnErrorBoundary>
      </SceneRenderingContext>
    );
  };
  return Object.assign(ConnectedScene, { sceneType, navigationOptions });
};
