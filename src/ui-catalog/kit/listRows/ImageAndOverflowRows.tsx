/*
 * Shows rows that carry a picture, then rows of several kinds that share one title to test how
 * they cope with overflow. Shared property objects keep the variants short, and each sample adds
 * just what differs. The switches get their value and handler from a Toggle of their own, so each
 * turns independently.
 */
import { ListRow } from '~/ui/components/list-rows/ListRow';
import { ListRowImage } from '~/ui/components/list-rows/ListRowImage';
import { ListRowSwitch } from '~/ui/components/list-rows/ListRowSwitch';
import { ListRowTouchIcon } from '~/ui/components/list-rows/ListRowTouchIcon';
import {
  imageConfigEBoks,
  imageConfigPensionInfo,
} from '~/ui/scenes/menu/partner-rows/partnerImages';
import { samplePicture } from '../samplePictures';
import { doNothing, longTitle } from '../sampleTexts';
import { Toggle } from '../stateHolders';
import { UICatalogSection } from '../UICatalogSection';

/**
 * The constant assertion lets the icon name keep its literal type when the object is spread into
 * the two below.
 */
const opener = { iconName: 'arrowBox', onPress: doNothing } as const;
/**
 * No title is passed to the image rows, so the label gives the name in words for screen readers.
 */
const pensionInfo = {
  ...opener,
  imageConfig: imageConfigPensionInfo,
  accessibilityLabel: 'PensionsInfo',
};
const eBoks = { ...opener, imageConfig: imageConfigEBoks, accessibilityLabel: 'e-Boks' };
/**
 * Holds the title as well, since the rows built on it differ just in icon and badge.
 */
const touchIcon = { title: longTitle, iconName: 'circleArrow', onPress: doNothing } as const;

/**
 * The badge is tried with a picture address, with an icon and with both absent from view of each
 * other: one row has titleBadge and titleBadgeUrl, another titleBadge and titleIcon. Each pairing
 * leaves a different width for the title.
 */
export const ImageAndOverflowRows = () => (
  <>
    <UICatalogSection text="ListRowImage">
      <ListRowImage {...pensionInfo} />
      <ListRowImage {...eBoks} />
      <ListRowImage {...pensionInfo} titleIcon="message" />
      <ListRowImage {...eBoks} titleIcon="message" />
    </UICatalogSection>
    <UICatalogSection text="Overflow test">
      <ListRow title={longTitle} />
      <ListRow title={longTitle} titleIcon="document" />
      <Toggle>
        {(value, flip) => <ListRowSwitch title={longTitle} value={value} onValueChange={flip} />}
      </Toggle>
      <ListRow title={longTitle} titleBadge titleBadgeUrl={samplePicture} />
      <ListRow title={`WRONG ${longTitle}`} titleIcon="document" titleBadge />
      <ListRowTouchIcon {...touchIcon} titleIcon="document" />
      <ListRowTouchIcon {...touchIcon} titleBadge titleBadgeUrl={samplePicture} />
      <ListRowTouchIcon {...touchIcon} titleIcon="document" titleBadge />
      <Toggle>
        {(value, flip) => (
          <ListRowSwitch
            title={longTitle}
            titleIcon="document"
            value={value}
            onValueChange={flip}
          />
        )}
      </Toggle>
    </UICatalogSection>
  </>
);
