import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import type { PromotionOverlayModel } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { TrackingActions } from '~/content/tracking/TrackingActions';
import { closeOverlayButtonId, obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { MutedSceneProcedures } from '~/core/navigation/sceneConfigs/MutedSceneProcedures';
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
  const { navigateGoBack, navigateRequest } = useAppNavigation();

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
    // The overlay stack lies beneath this card and would take it away.
    navigateRequest(
      MutedSceneProcedures.webviewContentHubSpokeScene({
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
