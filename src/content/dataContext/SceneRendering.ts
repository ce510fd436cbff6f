import type { MandatoryFormFields } from './MandatoryFieldConfig';
import type { PersonalisationEngagement } from './PersonalisationEngagement';
import type { SceneType } from './SceneType';

/**
 * The texts and settings of one screen. Only the screen knows its keys: it declares them where it
 * reads them, see `useLabelProvider`.
 */
export type ContextModel = {
  mandatoryFormFields?: MandatoryFormFields;
  [key: string]: unknown;
};

/** What a bank's content says about one screen. */
export type SceneRendering<Model extends object = ContextModel> = {
  id: string;
  type: SceneType;
  contextModel: Model;
  renderingRefs?: unknown[];
  config?: object;
  errors?: object;
};

// Settings that are read by others than the screen they belong to

type NotificationFields = {
  id: string;
  headline: string;
  bodytext: string;
  created: string;
  image?: string;
  accessibilityLabelImageAltText?: string;
  tracking?: PersonalisationEngagement;
};

export type SitecoreNotification = NotificationFields &
  ({ type: 'article'; link: string } | { type: 'inAppNavigation'; inAppUrl: string });

type PaymentSpeed = 'NORMAL' | 'EXPRESS' | 'SAME_DAY';

export type PaymentSpeedConfig = {
  options: { type: PaymentSpeed }[];
  defaultType: PaymentSpeed;
  /** Times of day such as "14:00:00". */
  sameDayExpiresAfter?: string;
  sameDayValidAfter?: string;
};

/** Card images by the card's plastic type. */
export type PaymentCardImages = Record<
  string,
  {
    small: string;
    medium: string;
    large: string;
    displayChip?: boolean;
    fontColor: 'dark' | 'light';
  }
>;

export type ReleaseNotes = {
  version: string;
  title: string;
  notes: { title: string; teaserText: string }[];
};

export type PromotionOverlayModel = {
  id: string;
  textHeader: string;
  textBody: string;
  buttonText?: string;
  imageUrl: string;
  linkUrl?: string;
  accessibilityLabelImageAltText: string;
  show: boolean;
  tracking?: PersonalisationEngagement;
};
