import { type ComponentType, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { SceneType } from '~/content/dataContext/SceneType';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { MarketingOverlayType } from '~/ui/scenes/home/shared/MarketingOverlayActions';
import { MarketingOverlayReducerActions } from '~/ui/scenes/home/shared/marketingOverlayReducer';
import { PromotionOverlayScene } from './PromotionOverlayScene';

export type MarketingOverlayScenePayload = {
  marketingOverlayType: MarketingOverlayType;
  marketingOverlayId: string;
};

const views: { readonly [Type in MarketingOverlayType]?: ComponentType<{ id: string }> } = {
  [MarketingOverlayType.SITECORE_PROMOTION]: PromotionOverlayScene,
};

const MarketingOverlaySceneView = ({ route }: SceneProps<MarketingOverlayScenePayload>) => {
  const { marketingOverlayType, marketingOverlayId } = route.params.payload;
  const dispatch = useDispatch();
  // Also when the session ends or the phone's back key closes the overlay.
  useEffect(
    () => () => {
      dispatch(MarketingOverlayReducerActions.setVisible(false));
    },
    [dispatch],
  );
  const View = views[marketingOverlayType];
  if (!View) {
    throw new Error(`Unsupported marketing overlay type: ${marketingOverlayType}`);
  }
  return <View id={marketingOverlayId} />;
};

export const MarketingOverlayScene = sceneConnect(MarketingOverlaySceneView, {
  sceneType: SceneType.MARKETING_OVERLAY,
});
