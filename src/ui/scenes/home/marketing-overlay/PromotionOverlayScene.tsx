import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { PromotionOverlayModel } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { closeOverlayButtonId, obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { SceneProcedures } from '~/core/navigation/sceneConfigs/SceneProcedures';
import { useAppNavigation } from '~/core/navigation/useAppNavigation';
import { MarketingOverlayActions } from '~/ui/scenes/home/shared/MarketingOverlayActions';
import { WebviewContentType } from '~/ui/views/web-content/WebviewContentConfig';
import { MarketingOverlayBaseView } from './MarketingOverlayBaseView';

const testIds = obtainFunctionalTestElements(SceneType.PROMOTION_OVERLAY);

/** What the bank's content promotes. */
export const PromotionOverlayScene = ({ id }: { id: string }) => {
  const { labels } = useLabelProvider<PromotionOverlayModel>(SceneType.PROMOTION_OVERLAY);
  const { textHeader, textBody, imageUrl, accessibilityLabelImageAltText } = labels;
  const { buttonText, linkUrl, tracking } = labels;
  const isHidden = labels.show === false;
  const dispatch = useDispatch();
  const { navigateGoBack, navigateOverlayRequest } = useAppNavigation();

  useEffect(() => {
    if (isHidden) {
      navigateGoBack();
    }
  }, [isHidden, navigateGoBack]);

  const openLink = () => {
    if (!linkUrl) {
      return;
    }
    if (tracking) {
      dispatch(TrackingActions.engagement(tracking));
    }
    dispatch(TrackingActions.tapCta(SceneType.PROMOTION_OVERLAY));
    dispatch(MarketingOverlayActions.dismiss(id));
    const type = tracking
      ? WebviewContentType.DYNAMIC_YIELD_CONTENT
      : WebviewContentType.WEB_CONTENT;
    navigateOverlayRequest(
      SceneProcedures.webviewContentOverlayScene({
        config: { type, uri: linkUrl },
        headerTitle: textHeader,
      }),
    );
  };

  return isHidden ? null : (
    <MarketingOverlayBaseView
      {...{ id, imageUrl, accessibilityLabelImageAltText, textHeader, textBody }}
      cta={
        buttonText ? { buttonText, onPressHandler: openLink, testID: testIds.ctaButton } : undefined
      }
      testID={SceneType.PROMOTION_OVERLAY}
      closeTestID={closeOverlayButtonId}
    />
  );
};
